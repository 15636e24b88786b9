/*
 * Shows three tanks in every paint of TankPaints.Names, one row for each tank and one column for
 * each paint. Build picks the models and works out the places, and Show stands a model up, turns
 * it and paints it.
 */
using Game.Combat.Paints;
using Game.DevTools.Gallery.Exhibits;
using Game.Tanks.Kit;

namespace Game.DevTools.Gallery;

/// <summary>Some tanks in all paints and both teams.</summary>
[Resource("Gallery/Paints")]
sealed class PaintGallery : Template
{
    static readonly string[] Paints = [.. TankPaints.Names];
    static readonly string[] Tanks = ["E1", "E5", "E100"];
    static readonly Color[] Teams = [TeamColors.Enemy, TeamColors.Own];

    protected override SceneObject Build(string name)
    {
        var models = Model.All<TankModel>();
        // The columns are centred on x = 0 if there are five paints, and the rows lie at z = -4.2,
        // 0 and 4.2. The team is the parity of row plus column, so neighbours differ: row 1,
        // column 2 gives 1, which is Own.
        return new(name)
        {
            new("camera", at: new(0, 22, -12.8f), turn: new(60, 0, 0)) { new Camera { FieldOfView = 30 } },
            Block.Lawn(),
            from row in Enumerable.Range(0, Tanks.Length)
            from column in Enumerable.Range(0, Paints.Length)
            let team = (row + column) % 2
            select Show(models.First(model => model.Pieces[0].Name == Tanks[row]), Paints[column], Teams[team], new((column - 2) * 3.8f, 0, (row - 1) * 4.2f)),
        };
    }

    static SceneObject Show(TankModel model, string paint, Color team, Vector3 at)
    {
        var tank = model.Stand(team);
        (tank.LocalPosition, tank.LocalRotation) = (at, Space.Turn(0, 205));
        // The paint replaces the material of the hull's own view only.
        tank.Part("hull").Get<ModelView>().Material = TankPaints.Make(paint);
        return tank;
    }
}
