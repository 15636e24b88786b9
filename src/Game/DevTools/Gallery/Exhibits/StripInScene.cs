using Game.Combat.Strips;
using Game.Presentation.Cameras;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>The usual strip, lying in the scene and not on the screen.</summary>
[Resource("HealthStrips/StripInScene")]
sealed class StripInScene : Template
{
    protected override SceneObject Build(string name) => StripRecipe.Build(name, static parts => new HealthStrip { Parts = parts, is3DUI = true, scaleDis = CameraZoom.Usual });
}
