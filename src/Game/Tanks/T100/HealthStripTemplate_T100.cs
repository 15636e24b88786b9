/*
 * Builds a health strip with an extra cell, which HealthStrip_T100 receives as BigGuns.
 */
using Game.Combat.Strips;
using Game.Presentation.Cameras;

namespace Game.Tanks.T100;

[Resource("HealthStrips/HealthStrip3D_T100")]
public sealed class HealthStripTemplate_T100 : Template
{
    protected override SceneObject Build(string name)
    {
        // Made first, because the lambda below captures guns.
        var cell = StripRecipe.Cell("big guns", "anchor", out var guns);
        return StripRecipe.Build(name, parts => new HealthStrip_T100 { Parts = parts, BigGuns = guns, scaleDis = CameraZoom.Usual }, cell);
    }
}
