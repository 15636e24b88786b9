using Game.Combat;
using Game.Combat.Damages;

namespace Game.Battlefield.Cameras;

/// <summary>Makes an event of it when the player destroys a tank, or loses his own: the camera leans to where it happens and, if nobody else plays, time
/// nearly stands still for a blink. Each battle scene has one.</summary>
public sealed class KillMoment : VComponent
{
    /// <summary>Seconds of real time, and the speed of the game meanwhile.</summary>
    const float Blink = 0.3f, Speed = 0.2f;

    /// <summary>Metres by which the view is drawn there.</summary>
    const float Lean = 0.9f;

    /// <summary>Others would have to wait.</summary>
    static bool IsAlone => Network.IsServer && !Network.IsClient && AppController.Type == ApplicationType.Client;

    protected override void OnEnable() => BaseLifeObject.onGotDamageInfoGlobal += Watch;
    protected override void OnDisable() => BaseLifeObject.onGotDamageInfoGlobal -= Watch;

    static void Watch(HPModifyInfo info, BaseLifeObject victim, BaseLifeObject? attacker)
    {
        var own = BaseCampObject.localCampObject;
        if (!info.isFatalDamage || own == null || own != victim && own != attacker || !Config.activateFX)
            return;
        if (IsAlone)
            TimeSpeedController.AddTimeSpeedChangePool(new(Blink, Speed));
        if (own != victim)
            CameraController.instance.Alive()?.RecoilCamera(own.Object.Position - victim.Object.Position, Lean);
    }
}
