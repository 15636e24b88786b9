using System.Diagnostics.CodeAnalysis;
using Game.Combat.Driving;
using Game.Combat.Turrets;
using Game.Presentation.Cameras;

namespace Game.Combat;

// The one that the player at this device drives.
public abstract partial class BaseCampObject
{
    [ThreadStatic] static SceneObject? localTeamScene;

    /// <summary>The player's tank stands, in this team.</summary>
    [field: ThreadStatic] public static event Action<int>? onSetLocalTeamID;

    /// <summary>The player's team in this scene; 0 until his tank stands.</summary>
    [field: ThreadStatic]
    public static int localTeamID
    {
        get => localTeamScene == Scene.Active ? field : 0;
        set => (field, localTeamScene) = (value, Scene.Active);
    }

    /// <summary>The name above the player's last tank: in a battle nobody else has it.</summary>
    [field: ThreadStatic] public static string? localNickName { get; set; }

    [field: ThreadStatic] public static BaseCampObject? localCampObject { get => field.Alive(); set; }

    /// <summary>Whether the player at this device has done something, by what did it. Nobody is not he, even while he has no tank.</summary>
    public static bool IsByPlayer([NotNullWhen(true)] SceneObject? source) => source != null && source == localCampObject?.Object;

    /// <summary>Whether it fights against the player at this device. Null as long as he has no side.</summary>
    public bool? IsAgainstPlayer => localCampObject is { } player ? !player.IsAlly(this) : localTeamID is > 0 and var own ? IsHostile(own) : null;

    /// <summary>Lets the camera go with it, or with the part that it shows to the camera.</summary>
    public void SetTargetForCameraFollow()
    {
        if (Camera.Main?.Object.FindAbove<SmoothFollow>() is { } follow)
            follow.Target = Object.FindBelow<CameraFollowProxy>()?.Object ?? Object;
    }

    protected override void OnLocalPlayerStart()
    {
        if (!controledByPlayer)
            return;
        (localTeamID, localCampObject, localNickName) = (teamID, this, nickName);
        onSetLocalTeamID.Tell(teamID);
        VTool_Tank.ForceGetComponent<JoyStickController>(Object);
        if (Object.FindBelow<BaseTurret>() is { } turret)
            VTool_Tank.ForceGetComponent<TapTurretController>(turret.Object);
        SetTargetForCameraFollow();
        if (teamID is 1 or 2 && Camera.Main?.Object.Ancestor(3) is { } rig)
            rig.Rotation = Space.Turn(0, teamID == 2 ? 180 : 0); // each team sees its own side below
    }
}
