using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.RunningGear;
using Game.Combat.Turrets;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E5;

/// <summary>
/// Somebody who is not finished yet. On the belt he is only held together by tape: the first hit knocks his gun off, and the second finishes him. Somewhat later
/// he comes to life.
/// </summary>
sealed class Unfinished : VComponent
{
    /// <summary>How many times as much the second hit does.</summary>
    const float Weakness = 4;

    /// <summary>Metres above the bench: there he waits for his turn, and nobody sees him. Below it he would be dead.</summary>
    const float Store = 30;

    /// <summary>Seconds from the factory until he comes to life: most of them he waits at the end of the belt.</summary>
    const float Patience = 40;

    /// <summary>How far he flies, in metres, and for how many seconds.</summary>
    const float Aside = 4, Flight = 1.1f;

    static readonly ParticleRecipe Shreds = new()
    {
        Burst = 18, Life = new(0.6f, 1.1f), Room = new(1, 0.4f, 1), Spread = new(10, 80), Speed = new(2, 6), Drag = 3, Fall = 5,
        Colors = [BandsModel.Tape.Color, Color.White], Size = new(0.12f, 0.3f), FadeOut = 0.3f,
    };

    NetTankBody tank = null!;
    Vector3 mouth;
    IDisposable? idle;
    SceneObject? tape;
    IDisposable? stored;

    /// <summary>It is his turn: he rides out of the factory.</summary>
    public void Leave()
    {
        stored?.Dispose();
        tank.ChangePosition(mouth);
        Run(Ride());
    }

    protected override void OnStart()
    {
        (tank, mouth) = (Object.Get<NetTankBody>(), Object.Position);
        idle = Object.Get<BTTankController>().Hold();
        tank.onSerGetDamageFromSource += OnHit;
        stored = tank.PickUp();
        Object.Position = mouth + new Vector3(0, Store, 0);
        tape = Object.FindBelow<DamperBody>()?.Object.Add(new SceneObject("tape") { Model.Of<BandsModel>().Stand() });
    }

    protected override void OnDestroy()
    {
        idle?.Dispose();
        tank?.onSerGetDamageFromSource -= OnHit;
        Tear();
    }

    IEnumerator<Wait> Ride()
    {
        var end = Time.Now + Patience;
        yield return Wait.Until(() => Time.Now > end || tank.hp <= 0);
        if (tank.hp <= 0)
            yield break;
        var driver = Object.Get<BTTankController>();
        driver.StartPosition = Object.Position;
        driver.Rouse();
        Notice.Over(tank);
        Object.Remove(this);
    }

    void OnHit(SceneObject? source)
    {
        tank.onSerGetDamageFromSource -= OnHit;
        FlyOffedTurret.KnockOff(tank, Object.Position - Object.Right * Aside, Flight);
        tank.Injure(Weakness);
        Tear();
        Object.Add(new PopGun());
    }

    void Tear()
    {
        if (tape.Alive() is not { } bands)
            return;
        Scene.Active.Add(new SceneObject("shreds", at: Scene.Active.PointToLocal(bands.Position)) { new EndsItself(), new Particles { Recipe = Shreds } });
        BattlefieldSounds.Tape.PlayAt(Object.Position, pitch: 1.3f);
        bands.Destroy();
    }
}
