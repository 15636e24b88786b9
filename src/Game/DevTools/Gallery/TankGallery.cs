using Game.Combat.Paints;
using Game.DevTools.Gallery.Exhibits;
using Game.Tanks.Kit;

namespace Game.DevTools.Gallery;

/// <summary>All tanks on the steps, as for a school photograph.</summary>
[Resource("Gallery/Tanks")]
public sealed class TankGallery : Template
{
    const int Columns = 5;

    static readonly Color[] Teams = [TeamColors.Enemy, TeamColors.Own];

    protected override SceneObject Build(string name)
    {
        var tanks = Model.All<TankModel>();
        var steps = new StepsModel((tanks.Count + Columns - 1) / Columns, Columns);
        var middle = (steps.Place(0, 0) + steps.Place(steps.Rows - 1, Columns - 1)) / 2;
        var away = MathF.Max(steps.Width * 2.05f, steps.Rows * 12 + 4);
        return new(name)
        {
            new("camera", at: middle + new Vector3(0, 0.58f, -0.81f) * away, turn: new(36, 0, 0)) { new Camera { FieldOfView = 18, Miniature = 0.3f } },
            new("light") { new Daylight { HazeStart = away } },
            steps.Stand(),
            tanks.Select((tank, i) => Show(tank, i, steps.Place(i / Columns, i % Columns))),
        };
    }

    static SceneObject Show(TankModel tank, int number, Vector3 at) => new("place", at)
    {
        new("stand", turn: new(0, 214, 0)) { tank.Stand(Teams[number % Teams.Length]) },
        StepsModel.Sign(tank.Pieces[0].Name),
    };
}
