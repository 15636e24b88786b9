using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Tanks.Kit;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// It sees nothing, and fires at where it hears the player: his gun and his engine if they are near, else the burst of his shells, whoever stands there. When it has hit a friend
/// it lifts the scarf, looks, and quickly drops it again.
/// </summary>
sealed class Blindfold : VComponent
{
    /// <summary>Metres from which it hears a burst, a gun and an engine; its own noise; and seconds for which it remembers them.</summary>
    const float Burst = 24, Muzzle = 13, Engine = 8, Own = 2.5f, Memory = 2.5f;

    /// <summary>Seconds for which it looks, and metres that it lifts the scarf.</summary>
    const float Peek = 1.2f, Lift = 0.32f;

    NetTankBody tank = null!;
    BTTankController driver = null!;
    SceneObject? scarf;
    Spring lift = new(180, 14);
    Vector3 noise, eyes;
    double heardAt = double.MinValue, sureAt = double.MinValue, peeksUntil = double.MinValue;
    float pause;

    protected override void OnStart()
    {
        (tank, driver) = (Object.Get<NetTankBody>(), Object.Get<BTTankController>());
        driver.Hold(); // for good
        tank.forceIndieObject = true; // they hurt each other
        if (Object.FindPart("hull") is { } face && face.Find<ModelView>()?.Shape is ModelPiece { Model: TankModel { Hull: var hull } })
        {
            eyes = hull.EyePlace with { X = 0 };
            scarf = face.Add(new("scarf", at: eyes, turn: Hull.EyeTurn, scale: new(eyes.X / BlindfoldModel.Eye)) { Model.Of<BlindfoldModel>().Stand() });
        }
        tank.onSerGetDamageFromSource += OnHit;
        Strike.Felt += OnBurst;
        Bang.Heard += OnFire;
    }

    protected override void OnDestroy()
    {
        tank?.onSerGetDamageFromSource -= OnHit;
        Strike.Felt -= OnBurst;
        Bang.Heard -= OnFire;
    }

    protected override void OnFixedUpdate()
    {
        if (tank.hp <= 0 || NetGameController.instance is not { state: GameState.InGame })
            return;
        if (NetTankBody.Player is { IsMoving: true } player)
            Hear(player.Object.Position, Engine);
        if (Time.Now - heardAt > Memory)
            return;
        driver.LookAt(noise);
        if ((pause -= Time.Step) > 0 || !tank.AIFinishCD())
            return;
        pause = Chance.Between(0.8f, 1.6f);
        tank.AIRequestFireAt(noise with { Y = Object.Position.Y + 0.6f });
    }

    protected override void OnUpdate()
    {
        lift.Follow(Time.Now < peeksUntil ? Lift : 0, Time.Delta);
        scarf?.LocalPosition = eyes + new Vector3(0, lift.Value, -lift.Value);
    }

    /// <summary>Whoever has done that wants to know whom he has hit.</summary>
    static void OnHit(SceneObject? source)
    {
        if (source?.Find<Blindfold>() is not { } culprit)
            return;
        culprit.peeksUntil = Time.Now + Peek;
        Notice.Over(culprit.tank);
    }

    void OnBurst(Strike strike)
    {
        if (BaseCampObject.IsByPlayer(strike.Source) && Time.Now - sureAt > Memory)
            Hear(strike.Place, Burst);
    }

    void OnFire(Bang bang)
    {
        if (BaseCampObject.IsByPlayer(bang.Source) && Hear(bang.Place, Muzzle))
            sureAt = Time.Now;
    }

    /// <summary>There is a noise, which one hears from so many metres.</summary>
    public bool Hear(Vector3 place, float far)
    {
        if (Vector3.Distance(place, Object.Position) is var distance && (distance < Own || distance > far))
            return false;
        (noise, heardAt) = (place, Time.Now);
        return true;
    }
}
