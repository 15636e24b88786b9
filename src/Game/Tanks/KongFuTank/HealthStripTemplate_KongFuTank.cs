/*
 * Builds the strip that KongFuTank names in HasSpecialHPUI, with a star cell added whose image the
 * strip fills and colours by the energy.
 */
using Game.Combat.Strips;
using Game.Presentation.Cameras;

namespace Game.Tanks.KongFuTank;

[Resource("HealthStrips/HealthStrip3D_KongFuTank")]
public sealed class HealthStripTemplate_KongFuTank : Template
{
    protected override SceneObject Build(string name)
    {
        var cell = StripRecipe.Cell("energy", "star", out var energy);
        return StripRecipe.Build(name, parts => new HealthStrip_KongFuTank { Parts = parts, kongFuTankImage = energy.Image, scaleDis = CameraZoom.Usual }, cell);
    }
}
