using Game.Combat.Strips;
using Game.Presentation.Cameras;

namespace Game.Tanks.T60;

[Resource("HealthStrips/HealthStrip3D_T60")]
public sealed class HealthStripTemplate_T60 : Template
{
    /// <summary>Units from the middle of the ring to that of a quarter, and the size of one.</summary>
    const float Way = 8.5f, Size = 15;

    protected override SceneObject Build(string name)
    {
        var quarters = new Icon[4];
        var ring = new UiObject("guns", size: new(34, 34)) { new("ring", out var turning) };
        for (var gun = 0; gun < quarters.Length; gun++)
            turning.Add(new UiObject($"gun {gun}", turn: 90 * gun)
            {
                new("quarter", at: new(Way, Way), size: new(Size, Size)) { new Icon("quarter") { FillFrom = FillFrom.Bottom }.As(out quarters[gun]) },
            });
        return StripRecipe.Build(name, parts => new HealthStrip_T60 { Parts = parts, cdRoot = turning, Quarters = quarters, scaleDis = CameraZoom.Usual }, ring);
    }
}
