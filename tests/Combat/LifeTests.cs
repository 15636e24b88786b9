/*
 * Checks a fighter's health on the server: who can hurt him, what protects or weakens him, how he
 * dies, and what scores, bubbles and names come of it; then that clients, early or late, see the
 * same. A test opens a TestBattle, makes its lives with TestLife.Spawn, from a template or on a
 * tank field, calls them directly and lets frames pass where time matters. What events report goes
 * into the shared list heard, whose texts are compared in order. Code inside client.Do works on
 * the client's copies, the rest on the server's objects.
 */
using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Damages;
using Game.Combat.Surroundings;
using Game.Presentation.Effects;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Combat;

public class LifeTests
{
    /// <summary>
    /// With nothing but isRealDamage set, a hit takes 1000 of the 3000 that a TestLife has by
    /// default, so the third one kills. FatalDamage instead takes whatever is left.
    /// </summary>
    static readonly Damage Hit = new() { isRealDamage = true };

    /// <summary>
    /// Handlers append here, so the order of the entries is the order in which the events came.
    /// </summary>
    readonly List<string> heard = [];

    /// <summary>
    /// The target is on team 1. A shooter of team 1 takes nothing from him unless forceIndieObject
    /// is set; team 2 and team 0 both count as enemies.
    /// </summary>
    [GameTest]
    [TestCase(1, false, 0)]
    [TestCase(1, true, 1000)]
    [TestCase(2, false, 1000)]
    [TestCase(0, false, 1000)]
    public void Friends_are_spared(int team, bool isIndie, int lost)
    {
        using var battle = new TestBattle();
        var (target, shooter) = (TestLife.Spawn(team: 1), TestLife.Spawn(team));
        shooter.forceIndieObject = isIndie;
        // The three hits fall on the same target. Where the first one counts they take 3 x 1000 =
        // 3000, just what he has, so a fourth would find nothing left to take.
        Assert.That(target.SerAPI_ApplyDamage(Hit, shooter.Object), Is.EqualTo(lost));
        Assert.That(target.SerAPI_ApplyDamage(Hit, target.Object), Is.EqualTo(1000), "but nobody is spared by himself");
        Assert.That(target.SerAPI_ApplyDamage(Hit, new("falling stone")), Is.EqualTo(1000), "or by what has no side");
    }

    [GameTest]
    public void Whoever_comes_is_protected_for_a_while_but_not_from_everything()
    {
        using var battle = new TestBattle();
        // Made from the template by hand, since this way he arrives protected, while the lives
        // from TestLife.Spawn in the other tests can be hurt at once.
        var life = Template.Make("Tests/Life").Get<TestLife>();
        Network.Spawn(life.Object);
        life.onInvincibleStateChanged += now => heard.Add($"{now}");
        // He is hit in each frame for 4.9 seconds and loses nothing; 20 frames later the same hit
        // costs 1000, so the protection ends between these two moments.
        for (var time = Time.Now + 4.9f; Time.Now < time; battle.Frames())
            Assert.That(life.SerAPI_ApplyDamage(Hit, null), Is.Zero);
        battle.Frames(20);
        Assert.That(life.SerAPI_ApplyDamage(Hit, null), Is.EqualTo(1000));
        life.SerAPI_InvincibleDuration(1);
        // Protection that is renewed while it lasts is no change of state: heard gets one "True"
        // for both calls, after the "False" from the end of the first protection.
        life.SerAPI_InvincibleDuration(2);
        Assert.That(life.SerAPI_ApplyDamage(Hit, null), Is.Zero);
        // Fatal damage passes through the protection and takes the 2000 that the earlier hit has
        // left.
        Assert.That(life.SerAPI_ApplyDamage(DamageFactory.FatalDamage, null), Is.EqualTo(2000));
        Assert.That(heard, Is.EqualTo(new[] { "False", "True" }));
    }

    [GameTest]
    public void What_weakens_and_what_protects_it_multiply_and_each_ends_by_itself()
    {
        using var battle = new TestBattle();
        var life = TestLife.Spawn();
        // This one ends after half a second; the factor 2 below is given no time and stays until
        // its handle is disposed. Together they make 4 x 2 = 8.
        life.Injure(4, 0.5f);
        var weak = life.Injure(2);
        // A factor of 0 makes the whole product 0, and disposing it brings the 8 back, so the
        // others must be kept and not overwritten.
        using (life.Injure(0))
            Assert.That(life.InjuryFactor, Is.Zero, "who is safe stays so, however dazzled he is");
        Assert.That(life.InjuryFactor, Is.EqualTo(8));
        battle.Frames(40);
        Assert.That(life.InjuryFactor, Is.EqualTo(2));
        // Only the state after both calls is checked: the 2 may be taken away once, whichever call
        // does it, or the factor would end below 1.
        life.RecoverInjuryFactor();
        weak.Dispose();
        Assert.That(life.InjuryFactor, Is.EqualTo(1));
    }

    /// <summary>A light that dazzles him in each step is one light; and a fighter who drops his guard is still dazzled.</summary>
    [GameTest]
    public void Who_does_it_again_does_not_double_it_nor_end_what_others_do()
    {
        using var battle = new TestBattle();
        var (life, lamp) = (TestLife.Spawn(), new object());
        // SetInjuryFactor holds a single value, so the 3 replaces the 0.5 and does not multiply
        // with it. A time of 0 means no end: the 3 is still there after 40 frames.
        life.SetInjuryFactor(0.5f, 9);
        life.SetInjuryFactor(3, 0);
        for (var i = 0; i < 40; i++)
        {
            // The same cause renews its factor and adds none, so the product stays 3 x 2 = 6.
            // Without the renewal the 0.3 seconds would run out before the loop does.
            life.Injure(2, 0.3f, cause: lamp);
            battle.Frames();
            Assert.That(life.InjuryFactor, Is.EqualTo(6));
        }
        // Setting the own factor back to 1 leaves the lamp's 2 alone, which then ends by itself
        // once nobody renews it.
        life.SetInjuryFactor(1, 0);
        Assert.That(life.InjuryFactor, Is.EqualTo(2));
        battle.Frames(20);
        Assert.That(life.InjuryFactor, Is.EqualTo(1));
    }

    /// <summary>
    /// The maximum is 3000, so 2900 + 500 stops there. The whole, the dead and those who are given
    /// 0 keep what they have.
    /// </summary>
    [GameTest]
    [TestCase(2900, 500, 3000)]
    [TestCase(3000, 500, 3000)]
    [TestCase(100, 0, 100)]
    [TestCase(0, 500, 0)]
    public void Only_the_living_are_repaired_and_only_until_they_are_whole(int before, int more, int after)
    {
        using var battle = new TestBattle();
        var life = TestLife.Spawn();
        life.hp = before;
        life.onGotDamageInfo += info => heard.Add($"{info.reduceHp} {info.endHP}");
        life.SerAPI_AddHP(more);
        // A repair is reported as negative damage with the full amount offered: 2900 + 500 gives
        // "-500 3000", although only 100 fit in. Where the health does not change, no event may
        // come.
        Assert.That((life.hp, string.Join(" ", heard)), Is.EqualTo((after, before == after ? "" : $"-{more} {after}")));
    }

    /// <summary>
    /// A kill brings a point only when the battle is scored by kills; the statistics are kept under
    /// either score type.
    /// </summary>
    [GameTest]
    [TestCase(ScoreType.KillCount, 1)]
    [TestCase(ScoreType.OccupiedTime, 0)]
    public void The_server_counts_what_a_player_does(ScoreType type, int score)
    {
        using var battle = new TestBattle();
        NetGameControllerBase.CurrentScoreType = type;
        var (shooter, ai, player) = (TestLife.Spawn(team: 1, isPlayer: true), TestLife.Spawn(team: 2), TestLife.Spawn(team: 2, isPlayer: true));
        (shooter.serReport, player.serReport) = (new(), new());
        ai.SerAPI_ApplyDamage(Hit, shooter.Object);
        // He hurts himself here, which must not count: cause_damage is 1000 + 2000 = 3000 from the
        // two hits on the other alone.
        shooter.SerAPI_ApplyDamage(Hit, shooter.Object);
        ai.SerAPI_ApplyDamage(DamageFactory.FatalDamage, shooter.Object);
        var count = shooter.serReport.battleStatics;
        Assert.That((shooter.score, shooter.serReport.score), Is.EqualTo((score, score)));
        Assert.That((count.cause_damage, count.destroy_tank_count, count.destroy_ai_count, count.destroy_player_count), Is.EqualTo((3000, 1, 1, 0)));
        player.SerAPI_ApplyDamage(DamageFactory.FatalDamage, shooter.Object);
        // The variable count was read before this second kill and still shows it, so battleStatics
        // has to stay the same object while the battle goes on.
        Assert.That((count.destroy_tank_count, count.destroy_player_count, player.serReport.battleStatics.be_destroy_count), Is.EqualTo((2, 1, 1)));
    }

    /// <summary>
    /// Runs once for each DeadType. Only DamageDead goes through damage with a shooter; the others
    /// call ApplyDeadAction directly.
    /// </summary>
    [GameTest]
    public void Whoever_is_dead_is_out_of_the_game_however_he_died([Values] DeadType how)
    {
        using var battle = new TestBattle();
        var (life, shooter) = (TestLife.Spawn(team: 1), TestLife.Spawn(team: 2));
        battle.Frames();
        BaseLifeObject.onGotDamageInfoGlobal += (info, who, by) => heard.Add($"{info.reduceHp} {info.isFatalDamage} {by != null}");
        BaseLifeObject.onDeadGlobal += who => heard.Add("dead");
        life.onDead += type => heard.Add($"{type}");
        if (how == DeadType.DamageDead)
            life.SerAPI_ApplyDamage(DamageFactory.FatalDamage, shooter.Object);
        else
            life.ApplyDeadAction(how);
        // The order is fixed: first the damage report, then the global death, then the life's own.
        // A death without a shooter still sends a fatal report, with 0 damage and nobody as its
        // source.
        Assert.That(heard, Is.EqualTo(new[] { how == DeadType.DamageDead ? "3000 True True" : "0 True False", "dead", $"{how}" }));
        Assert.That((life.hp, BaseLifeObject.GetAlivedEnemyLifeObjects(shooter)), Is.EqualTo((0, Array.Empty<BaseLifeObject>())));
        // He dies again in both ways. Neither may raise an event, so heard stays at three entries,
        // and the shooter's score stays as it was.
        life.ApplyDeadAction(DeadType.FallDead);
        life.SerAPI_ApplyDamage(DamageFactory.FatalDamage, shooter.Object);
        Assert.That((heard.Count, shooter.score), Is.EqualTo((3, how == DeadType.DamageDead ? 1 : 0)), "a wreck brings no more points");
    }

    [GameTest]
    public void Those_who_cannot_swim_drown_unless_they_come_up_for_air()
    {
        using var battle = new TestBattle();
        var (diver, swimmer) = (TestLife.Spawn(), TestLife.Spawn());
        // Set before he goes under; he then stays there for the whole test, about 4 seconds, and
        // keeps his 3000.
        swimmer.CanAliveInWater = true;
        swimmer.OnTotallyInWater();
        diver.onDead += type => heard.Add($"{type}");
        diver.OnTotallyInWater();
        Wait(1.9f);
        // One frame above water starts the count anew. Otherwise 1.9 + 1.9 seconds would be more
        // than he can bear, which is somewhere between 1.9 and 2.1.
        diver.OnFloatOutWater();
        battle.Frames();
        diver.OnTotallyInWater();
        Wait(1.9f);
        Assert.That(heard, Is.Empty);
        Wait(0.2f);
        Assert.That((string.Join(" ", heard), swimmer.hp), Is.EqualTo(("DrownDead", 3000)));

        // Counts game time and not frames, so the limits above hold whatever the length of a
        // frame.
        void Wait(float seconds)
        {
            for (var end = Time.Now + seconds; Time.Now < end;)
                battle.Frames();
        }
    }

    [GameTest]
    public void Bubbles_rise_from_who_is_under_water_up_to_its_surface()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        // The pond lies at height 1, so an offset of 1.5 puts the surface at 2.5; the bubbles'
        // ceiling of 2.6 is just above it.
        Place(new("pond", at: new(0, 1, 0), layer: Layer.Water) { new BoxCollider { Size = new(6, 3, 6), IsTrigger = true }, new BaseWaterSurface { YOffset = 1.5f } });
        var tank = TankField.Put("E1");
        battle.Frames(5);
        var bubbles = tank.Object.FindBelow<WaterBubble>()!.Bubbles;
        Assert.That((tank.totallyInWater, bubbles.IsEmitting, bubbles.Ceiling), Is.EqualTo((true, true, 2.6f)));
        tank.OnGetOutWater();
        Assert.That((tank.totallyInWater, bubbles.IsEmitting), Is.EqualTo((false, false)));
        // Diving again must start the same bubbles and not add a second WaterBubble.
        tank.OnTotallyInWater();
        Assert.That((bubbles.IsEmitting, tank.Object.FindAllBelow<WaterBubble>().Count), Is.EqualTo((true, 1)));
    }

    [GameTest]
    public void The_nearest_comes_first()
    {
        using var battle = new TestBattle();
        var lives = new[] { 5f, -1, 3 }.Select(x => TestLife.Spawn(at: new(x, 0, 0))).ToList<BaseLifeObject>();
        // Sorting measures from this static place, so it must be set first. From 4.5 the distances
        // of 5, -1 and 3 are 0.5, 5.5 and 1.5.
        BaseLifeObject.comparePos = new(4.5f, 0, 0);
        lives.Sort();
        Assert.That(lives.Select(life => life.Object.Position.X), Is.EqualTo(new[] { 5, 3, -1 }));
    }

    [GameTest]
    public void Clients_see_hits_buffs_and_deaths_as_the_server_decides()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        var (life, shooter) = (Template.Make("Tests/Life").Get<TestLife>(), Template.Make("Tests/Life").Get<TestLife>());
        (life.teamID, shooter.teamID, shooter.nickName) = (1, 2, "Ann");
        (life.armor, life.invincible) = (50, false);
        life.SerAPI_InitHP(4000);
        // Team, armour, protection and health are set before the spawn, and the client's copy must
        // start with these values.
        Network.Spawn(life.Object);
        Network.Spawn(shooter.Object);
        battle.Frames(3);
        client.Do(() =>
        {
            var copy = Copy(1);
            Assert.That((copy.maxHp, copy.hp, copy.armor, copy.invincible), Is.EqualTo((4000, 4000, 50, false)));
            copy.onAddBuffInfo += info => heard.Add($"+{info.buffName}");
            copy.onRemoveBuffInfo += id => heard.Add($"-{id}");
            copy.onDead += type => heard.Add($"{type}");
            // These static events are joined inside client.Do and so hear the client alone: the
            // server raises them too, yet heard has one entry for a hit.
            BaseLifeObject.onGotDamageInfoGlobal += (info, who, by) => heard.Add($"{by?.nickName} {info.reduceHp}");
            BaseCampObject.onScoreChange += who => heard.Add($"{who?.nickName} {who?.score}");
        });
        life.SendAddBuff(new(life.RequestBuffID(), BuffName.BuffSpeed, 0.3f, true));
        // The hit costs 1000 health, and its ap of 20 comes off the armour: 50 - 20 = 30.
        life.SerAPI_ApplyDamage(new() { isRealDamage = true, ap = 20 }, shooter.Object);
        // Long enough for the 0.3 seconds of the buff to pass, so that its removal is heard as
        // "-0", 0 being the first id given out.
        battle.Frames(40);
        client.Do(() => Assert.That((Copy(1).hp, Copy(1).armor, Copy(1).buffInfoPool.Count), Is.EqualTo((3000, 30, 0))));
        Assert.That((life.buffInfoPool.Count, string.Join(", ", heard)), Is.EqualTo((0, "+BuffSpeed, Ann 1000, -0")));
        heard.Clear();
        life.SerAPI_ApplyDamage(DamageFactory.FatalDamage, shooter.Object);
        battle.Frames(3);
        Assert.That(string.Join(", ", heard), Is.EqualTo("Ann 3000, DamageDead, Ann 1"));
        // Asks the shooter's copy, who is still alive, so the zero does not come from his being
        // dead. The client also logs an error, which the next line has to claim.
        client.Do(() => Assert.That(Copy(2).SerAPI_ApplyDamage(Hit, null), Is.Zero));
        client.ExpectErrors("SerAPI_ApplyDamage");

        static TestLife Copy(int team) => Scene.FindAll<TestLife>().Single(life => life.teamID == team);
    }

    [GameTest]
    public void Who_joins_later_finds_no_living_dead()
    {
        using var battle = new TestBattle();
        foreach (var team in new[] { 1, 2 })
        {
            var life = Template.Make("Tests/Life").Get<TestLife>();
            life.teamID = team;
            Network.Spawn(life.Object);
        }
        battle.Frames();
        // The pool keeps the order of spawning, so this is the life of team 1, and only team 2 is
        // left for the client to see.
        BaseLifeObject.LifeObjectsPool[0].SerApplyDead(DeadType.FallDead);
        var client = battle.Join();
        client.Do(() => Assert.That(Scene.FindAll<TestLife>().Select(life => (life.teamID, life.hp)), Is.EqualTo(new[] { (2, 3000) })));
    }

    [GameTest]
    public void Who_joins_later_sees_what_hampers_the_others_until_it_is_over()
    {
        using var battle = new TestBattle();
        var life = Template.Make("Tests/Life").Get<TestLife>();
        Network.Spawn(life.Object);
        life.SendAddBuff(new(life.RequestBuffID(), BuffName.BuffSpeed, 4, false));
        // Half of the buff's 4 seconds is over when the client joins. It must be given the time
        // that is left: with the full 4 seconds it would still show the buff at the end.
        battle.Frames(2 * Second);
        var client = battle.Join();
        Assert.That(client.Do(Seen), Is.EqualTo(new[] { BuffName.BuffSpeed }));
        battle.Frames(2 * Second);
        Assert.That(client.Do(Seen), Is.Empty);

        static BuffName[] Seen() => [.. Scene.Find<TestLife>()!.buffInfoPool.Select(static buff => buff.buffName)];
    }

    [GameTest]
    public void Online_the_computer_has_a_name_in_the_player_s_language_and_players_can_have_made_up_ones()
    {
        using var battle = new TestBattle("Tests/Game_OL_9");
        var client = battle.Join();
        client.Do(() => Localization.language = "English");
        // The number comes from the seat, counted from 1, and not from the server's name: "AI 7"
        // in seat 1 is "Robot 2".
        Assert.That(Names(), Is.EqualTo(new[] { "Ann", "Robot 2" }));
        client.Do(() => LocalDBCtrl.SetBool("fake_name", true));
        Assert.That(Names(), Is.EqualTo(new[] { "Bravik", "TigerTank" }));
        client.Do(() => LocalDBCtrl.SetBool("fake_name", false));

        // Spawns a fresh pair, since names are wanted as they arrive under the present settings,
        // and destroys it again so that the next call finds only its own two. The server's names
        // must stay unchanged throughout.
        string[] Names()
        {
            var lives = new[] { ("Ann", true), ("AI 7", false) }.Select((who, seat) =>
            {
                var life = Template.Make("Tests/Life").Get<TestLife>();
                (life.nickName, life.controledByPlayer, life.seatID) = (who.Item1, who.Item2, seat);
                Network.Spawn(life.Object);
                return life;
            }).ToArray();
            battle.Frames(3);
            Assert.That(lives.Select(life => life.nickName), Is.EqualTo(new[] { "Ann", "AI 7" }), "the server knows them all");
            var names = client.Do(() => Scene.FindAll<TestLife>().Select(life => life.nickName).ToArray());
            foreach (var life in lives)
                life.Object.DestroyNow();
            battle.Frames(3);
            return names;
        }
    }
}
