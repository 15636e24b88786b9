using Game.Combat.Strips;
using Game.Presentation.Cameras;

namespace Game.Tanks.T60;

[Resource("HealthStrips/HealthStrip3D_T60")]
public sealed class HealthStripTemplate_T60 : Template
{
    /// <summary>Units from the middle of the ring to that of a quarter, the size of one, and that of the cell.</summary>
    const float Way = 7, Size = 13, Cell = 30;

    protected override SceneObject Build(string name)
    {
        var quarters = new Icon[4];
        var ring = new UiObject("guns", size: new(Cell, Cell)) { new Box(StripRecipe.Disc, Cell / 2), new("ring", out var turning) };
        for (var gun = 0; gun < quarters.Length; gun++)
            turning.Add(new UiObject($"gun {gun}", turn: 90 * gun)
            {
                new("quarter", at: new(Way, Way), size: new(Size, Size)) { new Icon("quarter") { FillFrom = FillFrom.Bottom }.As(out quarters[gun]) },
            });
        return StripRecipe.Build(name, parts => new HealthStrip_T60 { Parts = parts, cdRoot = turning, Quarters = quarters, scaleDis = CameraZoom.Usual }, ring);
    }
}
