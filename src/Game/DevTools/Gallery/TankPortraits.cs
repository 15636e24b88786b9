using Game.Combat.Paints;
using Game.DevTools.Gallery.Exhibits;
using Game.Tanks.Kit;

namespace Game.DevTools.Gallery;

/// <summary>Each tank by itself, close by: "Gallery/Tank/E1".</summary>
[Resource("Gallery/Tank")]
public sealed class TankPortraits : TemplateTable<TankModel>
{
    protected override IReadOnlyDictionary<string, TankModel> Rows => Model.All<TankModel>().ToDictionary(tank => tank.Pieces[0].Name);

    protected override SceneObject Build(string name, TankModel tank)
    {
        var size = tank.Hull.Length;
        return new(name)
        {
            new("camera", at: new(0, 0.25f + size * 1.5f, -size * 2.6f), turn: new(28, 0, 0)) { new Camera { FieldOfView = 30, Miniature = 0.2f } },
            new PlinthModel(size * 0.62f).Stand(),
            new("stand", turn: new(0, 212, 0)) { new TankPaintSetter(), tank.Stand(TeamColors.Enemy) },
        };
    }
}
