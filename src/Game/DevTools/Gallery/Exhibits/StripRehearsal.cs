/*
 * Plays an endless show of hits, buffs, healing and reloads on six tanks, so that their health
 * strips have something to display. OnCreate first makes the first tank the local player and sees
 * to it that a server runs; OnStart then starts Play, which carries out one act per beat. Apart
 * from that, OnFixedUpdate makes the first tank report a retreat from time to time. The order of
 * Tanks matters, since the acts address them by their place.
 */
using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Cooldowns;
using Game.Combat.Damages;
using Game.Combat.Turrets;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>Lets the strips of the gallery show all that they can, over and over.</summary>
sealed class StripRehearsal : Component
{
    /// <summary>Seconds between two events.</summary>
    const float Beat = 0.22f;

    /// <summary>The player's tank comes first.</summary>
    public required StripActor[] Tanks { get; init; }

    /// <summary>
    /// The local object and team come from Tanks[0]. Play also reads the places up to Tanks[5], so
    /// fewer than six tanks would end in an index error.
    /// </summary>
    protected override void OnCreate()
    {
        (BaseCampObject.localCampObject, BaseCampObject.localTeamID) = (Tanks[0], Tanks[0].teamID);
        Object.Add(new TimeCDController());
        if (Network.Role == Role.Offline)
            Network.StartServer(); // nobody else decides hits
    }

    protected override void OnStart() => Run(Play());

    IEnumerator<Wait> Play()
    {
        var (own, friend, helper, foe, boss, last) = (Tanks[0], Tanks[1], Tanks[2], Tanks[3], Tanks[4], Tanks[5]);
        var gun = own.Object.FindBelow<BaseTurret>()!.fireCD;
        gun.SetMagCDTimeAndCount(4, 1.6f);
        own.Skills[0].Cooldown.SetTotalCDTime(3);
        own.Skills[0].Cooldown.StartCoolDown();
        own.Skills[1].Cooldown.Hold();
        Action[] acts =
        [
            () => Hit(foe, 420, ExtraEffectType.None),
            () => Buff(friend, BuffName.BuffSpeed, positive: true),
            () => Hit(boss, 1280, ExtraEffectType.Crit),
            gun.StartCoolDown,
            () => Hit(own, 260, ExtraEffectType.None),
            () => Buff(own, BuffName.BuffInvincible, positive: true),
            () => Hit(friend, 90, ExtraEffectType.Bounce),
            gun.StartCoolDown,
            () => Buff(boss, BuffName.BuffReverseFire, positive: false),
            () => helper.SerAPI_AddHP(500),
            () => Hit(foe, 35, ExtraEffectType.None),
            () => Hit(foe, 40, ExtraEffectType.None),
            () => Hit(foe, 38, ExtraEffectType.None),
            () => Hit(last, 900, ExtraEffectType.Blast),
            () => Buff(boss, BuffName.BuffRotateLimit, positive: false),
            gun.StartCoolDown,
            () => Hit(helper, 700, ExtraEffectType.None),
            () => Hit(own, 1100, ExtraEffectType.Crit),
            () => Buff(own, BuffName.BuffFireLimit, positive: false),
            gun.StartCoolDown,
        ];
        // Never ends by itself. With 20 acts and a beat of 0.22 seconds a round takes 4.4 seconds,
        // and i = 20 begins again with the first hit on foe.
        for (var i = 0; ; i++)
        {
            acts[i % acts.Length]();
            yield return Wait.Seconds(Beat);
            // Healing comes after the pause, so a low value stays on the strip for a beat before
            // the tank is filled up for later hits.
            foreach (var tank in Tanks)
                if (tank.hp < 900)
                    tank.SerAPI_AddHP(2600);
        }
    }

    protected override void OnFixedUpdate()
    {
        // True in the second half of every three seconds: at 4 seconds the remainder is 1, so
        // nothing is told, and at 5 it is 2, so the tank retreats.
        if (Time.Now % 3 > 1.5f)
            Tanks[0].Retreat();
    }

    /// <summary>
    /// Keeps the end value at 1 or more, so that no hit of the show kills: 420 damage on a tank
    /// with 300 left sends endHP 1, while pDamage and reduceHp still say 420. Armour is sent
    /// unchanged.
    /// </summary>
    static void Hit(StripActor tank, int damage, ExtraEffectType effect) => tank.SerSendFinalDamage(new()
    {
        pDamage = damage, reduceHp = damage, extraEffect = effect, endHP = Math.Max(1, tank.hp - damage), endArmor = tank.armor,
    }, null);

    static void Buff(StripActor tank, BuffName name, bool positive) => tank.SendAddBuff(new(tank.RequestBuffID(), name, 2.5f, positive));
}
