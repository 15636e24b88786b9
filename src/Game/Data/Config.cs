using Game.Account;
using Game.Data.Scenes;

namespace Game.Data;

/// <summary>What designers never change: rules of the battle, and numbers that its code is built around.</summary>
public static partial class Config
{
    /// <summary>Seats of a battle. A battle server drives tanks of its own while fewer players than this are there.</summary>
    public const int maxPlayerCount = 6;
    public const int maxPlayerAndAICount = 4;

    /// <summary>Players of each team.</summary>
    public const int teamSize = maxPlayerCount / 2;

    /// <summary>Players and driven tanks with which a team battle starts without waiting any longer.</summary>
    public const int teamModeMinPlayerCount = 4;

    /// <summary>Length of a battle, in seconds.</summary>
    public const float chaosFightGameTime = 180, teamFightGameTime = 180, occupiedGameTime = 180, pveGameTime = 150;

    /// <summary>Seconds in which one tank takes a control point for good.</summary>
    public const float occupiedTimeLength = 60;

    /// <summary>Seconds between a tank's death and its return, online.</summary>
    public const int PVP_REVIVE_INTERVAL = 6;

    public static readonly bool compressMovementData = false;
    public const int movementInterval = 1;
    public const int syncPosInterval = 60;
    public const int FightServerFPS = 20;

    /// <summary>Frames by which the tanks of others lag behind, so that late news of them are still in time.</summary>
    public const int cachedDelayCount = 2;

    /// <summary>Frames that an online shot waits, so that all see it at once.</summary>
    public const int turretFrameDelay = 1;

    /// <summary>Metres per second.</summary>
    public const float ShellSpeed = 12, FastShellSpeed = 20, MinShellSpeed = 0.1f, MaxShellSpeed = 18;
    public const float ShellDensity = 2.6f;
    public const float aiMaxViewDistance = 16;

    /// <summary>Units of the interface per second; below 0 comments run to the left.</summary>
    public const float barrageSpeed = -80;

    /// <summary>Seconds between two scrolling comments.</summary>
    public const float barrageInterval = 1.2f;

    /// <summary>Seconds. What is timed by an animation counts in these.</summary>
    public const float aniFrameTime = 1 / 30f;

    /// <summary>How far the camera is kicked when the player's own tank fires.</summary>
    public const float recoilAmount = 0.32f;

    /// <summary>Whether effects, engine sounds, health strips and the like are there at all: nobody sees or hears a battle server.</summary>
    public static bool activateFX => AppController.Type == ApplicationType.Client;

    public static readonly bool activateSkidMark = true;

    /// <summary>Seconds of real time between two looks whether a tank hides in a bush.</summary>
    public const float checkInBushInterval = 0.2f;

    /// <inheritdoc cref="Config_Common.MaxTankPropertyLevel"/>
    public const int MaxTankPropertyLevel = Config_Common.MaxTankPropertyLevel;

    /// <inheritdoc cref="Config_Common.MaxTankLevel"/>
    public const int MaxTankLevel = Config_Common.MaxTankLevel;

    public static int CachedDelayCount => cachedDelayCount;

    /// <summary>Frames that a shot waits in this scene.</summary>
    public static int TurretFrameDelay => SceneFacts.Here.IsOnline ? turretFrameDelay : 0;

    /// <summary>Frames a second that the screen can show.</summary>
    public static int defaultFPS => Screen.RefreshRate;

    /// <summary>Fits jumps to the gravity of the scene.</summary>
    public static float FixedAddVelMultiply => MathF.Max(Gravity, 18) / 40;

    /// <summary>Launch of a spring pad that looks to the north, in metres per second.</summary>
    public static Vector3 SpringChanged => new(0, 26 * FixedAddVelMultiply, 7);

    /// <summary>Metres per second with which a mortar reaches the same places in every gravity.</summary>
    public static float MortarShellSpeed => MathF.Sqrt(Gravity / 38) * 14;

    static float Gravity => World.Gravity.Length();

    /// <summary>Launch of a spring pad, in metres per second.</summary>
    /// <param name="forward">Where the pad looks; only the horizontal part counts.</param>
    public static Vector3 GetSpringChangeVelocityByForwardVec(Vector3 forward)
    {
        var spring = SpringChanged;
        return new Vector3(forward.X, 0, forward.Z).Normalised() * spring.Z + Vector3.UnitY * spring.Y;
    }
}
