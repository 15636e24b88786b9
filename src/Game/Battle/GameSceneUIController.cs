using Game.Data.Scenes;

namespace Game.Battle;

/// <summary>In a show of tanks, the film's own frame takes the place of what one fights with.</summary>
public sealed class GameSceneUIController : VComponent
{
    public SceneObject? joystick { get; init; }
    public SceneObject? pauseButton { get; init; }
    public SceneObject? movieUI { get; init; }

    protected override void OnStart()
    {
        if (!SceneFacts.Here.IsShow)
            return;
        joystick?.SetActive(false);
        pauseButton?.SetActive(false);
        movieUI?.SetActive(true);
    }
}
