using Game.Combat;
using Game.Presentation.Cameras;

namespace Game.Battle.Levels;

/// <summary>While a level counts down, the camera shows where it will end, and glides from there to the player: so he knows where to go.</summary>
public sealed class OpeningView : VComponent
{
    /// <summary>Seconds that it stays there, and that it takes to come back: less than the countdown.</summary>
    const float Stay = 0.7f, Glide = 1.8f;

    Vector3 start;
    float seconds;

    protected override void OnStart()
    {
        start = Object.Position;
        if (NetGameController.instance is { state: GameState.InGame } || Scene.Find<SmoothFollow>() is not { } rig)
        {
            IsEnabled = false;
            return;
        }
        rig.Target = Object;
        rig.Reset();
    }

    protected override void OnUpdate()
    {
        if (BaseCampObject.localCampObject is not NetTankBody player)
            return;
        var state = NetGameController.instance?.state;
        if (state == GameState.Init)
            seconds += Time.Delta;
        var share = Math.Clamp((seconds - Stay) / Glide, 0, 1);
        Object.Position = Vector3.Lerp(start, player.Object.Position, VTool_Tank.SmoothLerp01(share));
        if (share < 1 && state != GameState.InGame)
            return;
        player.SetTargetForCameraFollow();
        IsEnabled = false;
    }
}
