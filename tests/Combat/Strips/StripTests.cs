/*
 * Checks what a health strip tells of its tank: hits, repairs, armour, side, buffs, badges and
 * death. The tests change the tank through its own server calls and fields, then read the strip's
 * Parts. Many read them with no frame in between, so the strip must answer such calls at once;
 * where a test waits first, something has to fade, run out or be noticed by polling. All but one
 * use a StripStage, where server and player share a scene; the other joins a client of its own and
 * looks at the strip there.
 */
using Game.Combat.Buffs;
using Game.Combat.Damages;
using Game.Combat.Strips;
using Game.Combat.Surroundings;
using Tests.Net;
using static Tests.Combat.Strips.StripStage;

namespace Tests.Combat.Strips;

public class StripTests
{
    /// <summary>
    /// The last case tells the figures apart: the number shows pDamage, 5000, although just 2999
    /// points are lost, while text and bar follow endHP.
    /// </summary>
    [GameTest]
    [TestCase(1000, ExtraEffectType.None, "-1000", null, 2000)]
    [TestCase(1500, ExtraEffectType.Crit, "-1500", "hit_crit", 1500)]
    [TestCase(40, ExtraEffectType.Bounce, "-40", "hit_bounce", 2960)]
    [TestCase(5000, ExtraEffectType.Blast, "-5000", "hit_blast", 1)]
    public void A_hit_jumps_out_and_the_bar_follows(int damage, ExtraEffectType effect, string number, string? mark, int left)
    {
        using var stage = new StripStage();
        var tank = stage.Tank(team: 2);
        var parts = StripOf(tank).Parts;
        tank.SerSendFinalDamage(new() { pDamage = damage, reduceHp = 3000 - left, extraEffect = effect, endHP = left }, null);
        Assert.That((parts.Numbers[0].jumpNumText.Text, parts.Numbers[0].jumpNumText.IsActive, parts.Bar.hpText.Text), Is.EqualTo((number, true, $"{left}")));
        Assert.That(parts.Numbers[0].jumpImage.IsActive ? parts.Numbers[0].jumpImage.Name : null, Is.EqualTo(mark));
        // The bar is 140 wide for 3000 points, so 2000 left make 93.3. The red one starts at the
        // full width and shrinks to the same end.
        var (full, end) = (140f, 140f * left / 3000);
        Assert.That((parts.Bar.healthSprite.Rect.Width, parts.Bar.healthSpriteRed.Rect.Width), Is.EqualTo((end, full)).Within(0.01f), "at once, and later");
        stage.Seconds(0.5f);
        // Half-way in time is half-way in width: for 2000 left, 116.7, give or take 7.
        Assert.That(parts.Bar.healthSpriteRed.Rect.Width, Is.EqualTo((end + full) / 2).Within(full * 0.05f));
        stage.Seconds(0.6f);
        Assert.That((parts.Bar.healthSpriteRed.Rect.Width, parts.Numbers[0].jumpNumText.IsActive), Is.EqualTo((end, false)).Within(0.01f));
    }

    [GameTest]
    public void A_salvo_is_one_number_that_grows_and_what_comes_later_stands_beside_it()
    {
        using var stage = new StripStage();
        var tank = stage.Tank(team: 2);
        var parts = StripOf(tank).Parts;
        Hit(100, ExtraEffectType.None);
        stage.Seconds(0.3f);
        Hit(250, ExtraEffectType.Crit);
        stage.Seconds(0.3f);
        // Comes 0.6 seconds after the first hit and still joins it: 100 + 250 + 50 = 400. The mark
        // of the critical hit stays, though this one has none.
        Hit(50, ExtraEffectType.None);
        Assert.That((Shown(), parts.Numbers[0].jumpImage.Name), Is.EqualTo(("-400", "hit_crit")));
        // Must come after the hits, for a repair shows what it has really won, and a full tank
        // would win nothing.
        tank.SerAPI_AddHP(30);
        Assert.That(Shown(), Is.EqualTo("-400 +30"), "a repair is no hit");
        stage.Seconds(0.5f);
        // Half a second after the last hit the sum is closed, and this one gets a number of its
        // own.
        Hit(70, ExtraEffectType.None);
        Assert.That(Shown(), Is.EqualTo("-400 +30 -70"));
        stage.Seconds(1.2f);
        Assert.That(Shown(), Is.Empty);

        // endHP is reckoned from the tank's hp at the moment of the call, so each hit builds on
        // the ones before.
        void Hit(int points, ExtraEffectType effect) =>
            tank.SerSendFinalDamage(new() { pDamage = points, reduceHp = points, extraEffect = effect, endHP = tank.hp - points }, null);

        // Joined in the order of Numbers, so the checks also cover the place of each number and
        // not just its text.
        string Shown() => string.Join(' ', parts.Numbers.Where(static number => number.jumpNumText.IsActive).Select(static number => number.jumpNumText.Text));
    }

    [GameTest]
    public void A_client_sees_what_the_server_decides()
    {
        // Not a host, so what the client shows has to come over the network. The strips are added
        // in the client's scene alone.
        using var battle = new TestBattle();
        var client = battle.Join();
        client.Do(() => Scene.Active.Add(Template.Draft("System/HealthStrips")));
        var tank = Template.Make("Tests/PlainTank").Get<PlainTank>();
        (tank.nickName, tank.invincible) = ("Ann", false);
        // Before the spawn, so that the client meets the tank with 2000 points.
        tank.SerAPI_InitHP(2000);
        Network.Spawn(tank.Object);
        battle.Frames(3);
        tank.SerAPI_ApplyDamage(new() { isRealDamage = true }, null);
        tank.SendAddBuff(new(0, BuffName.BuffSpeed, 5, true));
        // A few frames for the messages to reach the client, as after the spawn.
        battle.Frames(3);
        client.Do(() =>
        {
            var parts = Scene.Find<HealthStrip>()!.Parts;
            // Half of the 2000 points are left, so the bar is half of its 140.
            Assert.That((parts.NickName.Text, parts.Bar.hpText.Text, parts.Bar.healthSprite.Rect.Width, parts.Buffs.IsEmpty), Is.EqualTo(("Ann", "1000", 70f, false)));
        });
    }

    [GameTest]
    public void A_repair_shows_what_it_has_won_and_not_what_was_tried()
    {
        using var stage = new StripStage();
        // Set before the spawn, so the strip has to read the state it finds; no change is
        // announced to it.
        var tank = stage.Tank(team: 2, setUp: tank => tank.hp = 2900);
        var parts = StripOf(tank).Parts;
        Assert.That((parts.Bar.hpText.Text, parts.Bar.healthSprite.Rect.Width), Is.EqualTo(("2900", 140f * 2900 / 3000)), "as it was when one came");
        // 2900 + 500 would pass the limit of 3000, so 100 are won and shown.
        tank.SerAPI_AddHP(500);
        Assert.That((parts.Numbers[0].jumpNumText.Text, parts.Numbers[0].jumpImage.IsActive, parts.Bar.hpText.Text), Is.EqualTo(("+100", false, "3000")));
    }

    [GameTest]
    public void Armour_has_a_bar_of_its_own()
    {
        using var stage = new StripStage();
        var tank = stage.Tank(team: 2, setUp: tank => tank.armor = 300);
        var bar = StripOf(tank).Parts.Bar.armorRectTransform;
        Assert.That(bar.Size, Is.EqualTo(new Vector2(210, 4)));
        tank.SerSendFinalDamage(new() { pDamage = 100, reduceHp = 100, reduceArmor = 200, endHP = 2900, endArmor = 100 }, null);
        // A third of the armour is left, and a third of 210 is 70.
        Assert.That((bar.Width, bar.IsActive), Is.EqualTo((70f, true)));
        // endArmor is not given and is therefore 0, which takes the bar away.
        tank.SerSendFinalDamage(new() { reduceArmor = 100, endHP = 2900 }, null);
        Assert.That(bar.IsActive, Is.False);
    }

    [GameTest]
    public void Colours_and_bushes_follow_the_player_s_side_though_he_comes_last()
    {
        using var stage = new StripStage();
        var (friend, foe, player) = (stage.Tank(team: 1), stage.Tank(team: 2), stage.Tank(team: 1));
        // Sides are seen from the player's tank, and none is driven yet, so both have the same
        // colour.
        Assert.That(ColorOf(friend), Is.EqualTo(ColorOf(foe)), "nobody has a side yet");
        stage.Drive(player);
        Assert.That((ColorOf(friend), ColorOf(player)), Is.EqualTo((ColorOf(player), ColorOf(player))));
        Assert.That(ColorOf(foe), Is.Not.EqualTo(ColorOf(friend)));
        (foe.teamID, friend.teamID) = (1, 2);
        // The fields are changed directly, with no call that could tell the strip, so it needs
        // frames to notice.
        stage.Frames(2);
        Assert.That((ColorOf(foe), ColorOf(friend) == ColorOf(player)), Is.EqualTo((ColorOf(player), false)), "they have changed sides");
        (foe.teamID, friend.teamID) = (2, 1);
        stage.Frames(2);
        // The bush reaches 2 metres from the origin, where all three tanks stand. The foe's strip
        // alone disappears; at x = 3 the foe is outside and shows again.
        Place(new("bushes") { new BushReginController(), new("bush", scale: new(4, 2, 4)) });
        stage.Seconds(1);
        Assert.That(new[] { friend, foe, player }.Select(tank => StripOf(tank).IsSeen), Is.EqualTo(new[] { true, false, true }));
        foe.Object.Position = new(3, 0, 0);
        stage.Seconds(1);
        Assert.That(StripOf(foe).IsSeen, Is.True);
        foe.Object.Position = default;
        // Gives the strip time to hide once more. Without this the last check could pass because
        // it had never gone.
        stage.Seconds(1);
        foe.ApplyDeadAction(DeadType.DrownDead);
        stage.Frames();
        Assert.That(StripOf(foe).IsSeen, Is.True, "a wreck hides nowhere");

        static Color ColorOf(PlainTank tank) => StripOf(tank).Parts.Bar.healthSprite.Color;
    }

    [GameTest]
    public void Buffs_have_icons_for_as_long_as_they_last()
    {
        using var stage = new StripStage();
        var tank = stage.Tank(team: 2);
        tank.SendAddBuff(new(tank.RequestBuffID(), BuffName.BuffSpeed, 5, positive: true));
        tank.SendAddBuff(new(tank.RequestBuffID(), BuffName.BuffFireLimit, 0.5f, positive: false));
        // The colour tells the kind: white for a good buff, another for a bad one.
        Assert.That(Icons(), Is.EqualTo(new[] { ("BuffSpeed", true), ("BuffFireLimit", false) }));
        stage.Seconds(0.6f);
        Assert.That(Icons(), Is.EqualTo(new[] { ("BuffSpeed", true) }));
        tank.CounterState = true;
        stage.Frames();
        // The state came last and yet stands first, so the order is not that of arrival.
        Assert.That(Icons().Select(icon => icon.Name), Is.EqualTo(new[] { "BuffCounter", "BuffSpeed" }));

        IEnumerable<(string Name, bool IsGood)> Icons() => StripOf(tank).Parts.Buffs.Object.FindAllBelow<Icon>().Select(icon => (icon.Name, icon.Color == Color.White));
    }

    [GameTest]
    public void What_can_never_be_slowed_or_turned_says_so()
    {
        using var stage = new StripStage();
        var tank = stage.Tank(team: 2, setUp: tank => tank.BuffSpeed.BuffAddLimit = BuffLimitType.CantAdd);
        // No buff was sent; the limit on the tank is enough to bring up the icon.
        Assert.That(StripOf(tank).Parts.Buffs.Object.FindAllBelow<Icon>().Select(icon => icon.Name), Is.EqualTo(new[] { "BuffSpeed" }));
    }

    /// <summary>
    /// Badge and titles are independent: the badge comes from the tank's level, the titles from its
    /// driver. Level 4 is red when fully upgraded, level 2 is not, and levels 0 and 1 have no
    /// badge.
    /// </summary>
    [GameTest]
    [TestCase(1, false, BTAILevel.Simple, null, 0)]
    [TestCase(2, true, BTAILevel.DodgePVPAI, "tank_level_2", 1)]
    [TestCase(4, false, BTAILevel.Chasing, "tank_level_4", 2)]
    [TestCase(4, true, BTAILevel.Crazy, "tank_level_4 red", 3)]
    [TestCase(0, false, BTAILevel.Training0, null, 0)]
    public void Badges_tell_how_good_the_tank_and_its_driver_are(int level, bool isComplete, BTAILevel driver, string? badge, int titles)
    {
        using var stage = new StripStage();
        // The data must be there before the spawn, hence setUp; the stage adds the driver's level
        // itself.
        var tank = stage.Tank(team: 2, driver: driver, setUp: tank => tank.tankBattleData = new() { tankOrigionLevel = level, fullUpgraded = isComplete });
        var (icon, shown) = (StripOf(tank).Parts.HighLevelTankIcon, StripOf(tank).Parts.Titles.Count(title => title.IsActive));
        Assert.That((icon.IsActive ? icon.Name + (icon.Color == new Color(0.96f, 0, 0) ? " red" : "") : null, shown), Is.EqualTo((badge, titles)));
    }

    [GameTest]
    public void It_outlives_its_object_by_a_moment_and_lets_go_of_it()
    {
        using var stage = new StripStage();
        // Two ways to go: one tank dies and its object remains, the other's object is destroyed.
        var (dead, gone) = (stage.Tank(team: 2), stage.Tank(team: 2));
        dead.ApplyDeadAction(DeadType.FallDead);
        Assert.That((StripOf(dead).Parts.Bar.hpText.Text, StripOf(dead).Parts.Bar.healthSprite.Rect.Width), Is.EqualTo(("0", 0f)));
        gone.Object.Destroy();
        stage.Seconds(0.7f);
        // After 0.7 seconds the strip of the destroyed tank is gone and that of the dead one still
        // hangs; 0.2 seconds later it has gone too.
        Assert.That(Scene.FindAll<HealthStrip>().Select(strip => strip.lifeObject), Is.EqualTo(new[] { dead }));
        stage.Seconds(0.2f);
        Assert.That(Scene.FindAll<HealthStrip>(), Is.Empty);
        // Nothing is checked afterwards: the test passes if a tank without a strip can still take
        // a buff and no exception comes from a listener left behind.
        dead.SendAddBuff(new(0, BuffName.BuffSpeed, 1, true));
    }
}
