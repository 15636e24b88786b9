/*
 * Makes a cell for the charge, passes it to the strip recipe, and gives its display to
 * HealthStrip_E101, which points it at the rail gun.
 */
using Game.Combat.Strips;
using Game.Presentation.Cameras;

namespace Game.Tanks.E101;

[Resource("HealthStrips/HealthStrip3D_E101")]
public sealed class HealthStripTemplate_E101 : Template
{
    protected override SceneObject Build(string name)
    {
        var cell = StripRecipe.Cell("charge", "bolt", out var charge, HealthStrip_E101.ColorAt);
        return StripRecipe.Build(name, parts => new HealthStrip_E101 { Parts = parts, Charge = charge, scaleDis = CameraZoom.Usual }, cell);
    }
}
