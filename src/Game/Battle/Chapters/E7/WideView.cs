using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E7;

/// <summary>The camera stands back a little more than the player usually has it: he sees how round the moon is.</summary>
sealed class WideView : Component
{
    const float Share = 1.17f;

    protected override void OnStart() => Scene.Find<CameraZoom>()?.Distance *= Share;
}
