using Game.Battlefield.Scenery;
using Game.Showcase;

namespace Game.Battle;

/// <summary>A drawn scene with a cast: the map shows where everybody is, and the <see cref="Cast"/> says who.</summary>
public abstract class CastScene : DrawnScene
{
    /// <summary>Somebody or something of a scene.</summary>
    /// <param name="Group">The name of the object below which it stands.</param>
    /// <param name="IsLow">Whether it stands on the earth or on the wall there, even below a bridge.</param>
    protected sealed record Role(string Group, Func<SceneObject> Make, bool IsLow = false)
    {
        /// <summary>The same, changed for this scene.</summary>
        public Role Fitted(Action<SceneObject> fit) => this with
        {
            Make = () =>
            {
                var made = Make();
                fit(made);
                return made;
            },
        };
    }

    /// <summary>The groups; checkpoints lie among the things of the map, which are put back when somebody comes back.</summary>
    protected const string Heroes = "player", Enemies = "enemies", Things = "map/things", Others = "others";

    /// <summary>
    /// Who or what stands where the map shows a character. One that is ground on other maps has to be among its <see cref="BattleMap.Marks"/>.
    /// </summary>
    protected abstract IReadOnlyDictionary<char, Role> Cast { get; }

    protected sealed override IEnumerable<char> Signs => Cast.Keys;

    /// <summary>Puts everybody where the map shows him. The groups have to be there.</summary>
    protected void Gather(SceneObject scene)
    {
        foreach (var (sign, role) in Cast)
        {
            if (!Ground.CellsOf(sign).Any())
                throw new KeyNotFoundException($"{GetType().Name}: the map does not show where '{sign}' stands.");
            scene.Find(role.Group)!.Add(from cell in Ground.CellsOf(sign) select Ground.Place(role.Make(), cell.X, cell.Z, role.IsLow));
        }
    }

    /// <summary>The middles of all cells that the map marks with this character.</summary>
    protected IEnumerable<Vector3> PlacesOf(char sign) => from cell in Ground.CellsOf(sign) select Ground.FloorOf(cell.X, cell.Z);

    /// <summary>The middle between them.</summary>
    protected Vector3 Middle(char sign) => PlacesOf(sign).Aggregate(Vector3.Add) / PlacesOf(sign).Count();

    /// <summary>The player's first tank.</summary>
    /// <param name="yaw">Where it looks: 0 is up on the map, 90 to the right.</param>
    /// <param name="type">The one that he has chosen at home, unless the level is about another.</param>
    /// <param name="back">How far below the middle of his cell he begins, in metres.</param>
    protected static Role Player(float yaw, TankType? type = null, float back = 0) => new(Heroes, () =>
    {
        var made = BattleMap.Draft(ResourcePath.TankRoot + (type ?? ShowSingleTankController.GetSelectedOwnedTankType()), yaw);
        made.LocalPosition -= new Vector3(0, 0, back);
        return made;
    });

    /// <summary>A role with some parts more.</summary>
    protected static Role With(Role role, params Func<Component>[] parts) => role.Fitted(made =>
    {
        foreach (var part in parts)
            made.Add(part());
    });

    /// <summary>Any other template.</summary>
    /// <param name="yaw">By how many degrees it is turned to the right, on top of how the template itself stands.</param>
    /// <param name="fit">Changes it for this scene.</param>
    protected static Role Prop(string path, float yaw, Action<SceneObject>? fit = null) => new(Others, () =>
    {
        var made = BattleMap.Draft(path, yaw);
        fit?.Invoke(made);
        return made;
    });

    /// <summary>Something that only this scene has.</summary>
    protected static Role Prop(Func<SceneObject> make) => new(Others, make);
}
