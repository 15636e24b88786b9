/*
 * Builds the health strip of the Rowing Boat with one more cell, and hands that cell to the strip
 * as its Paddle.
 */
using Game.Combat.Strips;
using Game.Presentation.Cameras;

namespace Game.Tanks.T61;

[Resource("HealthStrips/HealthStrip3D_T61")]
public sealed class HealthStripTemplate_T61 : Template
{
    protected override SceneObject Build(string name)
    {
        var cell = StripRecipe.Cell("paddle", "oar", out var paddle);
        return StripRecipe.Build(name, parts => new HealthStrip_T61 { Parts = parts, Paddle = paddle, scaleDis = CameraZoom.Usual }, cell);
    }
}
