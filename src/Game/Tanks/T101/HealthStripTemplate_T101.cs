/*
 * Builds the strip over a T101: two extra cells are made first, because the strip's component
 * needs the gauges they give out, and then laid out with the standard parts.
 */
using Game.Combat.Strips;
using Game.Presentation.Cameras;

namespace Game.Tanks.T101;

[Resource("HealthStrips/HealthStrip3D_T101")]
public sealed class HealthStripTemplate_T101 : Template
{
    protected override SceneObject Build(string name)
    {
        UiObject[] cells = [StripRecipe.Cell("main gun", "cheese", out var gun), StripRecipe.Cell("magnet", "magnet", out var magnet, static _ => Color.White)];
        return StripRecipe.Build(name, parts =>
        {
            // The second skill's gauge stands for the bomb here.
            parts.SecondSkill.Image.Name = "bomb";
            return new HealthStrip_T101 { Parts = parts, MainGun = gun, Magnet = magnet, scaleDis = CameraZoom.Usual };
        }, cells);
    }
}
