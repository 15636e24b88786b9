/*
 * Builds the T34's health strip with two extra cells whose images the strip recolours.
 */
using Game.Combat.Strips;
using Game.Presentation.Cameras;

namespace Game.Tanks.T34;

[Resource("HealthStrips/HealthStrip3D_T34")]
public sealed class HealthStripTemplate_T34 : Template
{
    protected override SceneObject Build(string name)
    {
        // The cells come first, since the strip's factory needs the images they hand out.
        var (fuel, special) = (StripRecipe.Cell("fuel", "fuel", out var drums), StripRecipe.Cell("special shell", "blast-shell", out var shell));
        return StripRecipe.Build(name, parts => new HealthStrip_T34 { Parts = parts, t34FuelImage = drums.Image, t34APHEImage = shell.Image, scaleDis = CameraZoom.Usual },
            fuel, special);
    }
}
