/*
 * Builds small levels and checks whom a shot by key goes to, what a shot by mouse hits and what
 * the crosshair shows of it beforehand. A test enters a level, moves tanks or adds obstacles, then
 * points or strikes a key, lets frames pass and compares health with the 4000 points that each
 * enemy starts with. Since the enemies deal no damage, changes come from the player's shots or
 * from damage that a test applies itself. Ahead and Behind find the enemies by where they are at
 * that moment, so moving a tank can change whom they mean.
 */
using Game.Battle.Chapters;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using static Tests.Battle.LevelPlay;
using static Tests.Ui.UiPlay;

namespace Tests.Battle.Hud;

/// <summary>How the player aims on a desktop, and what he sees of it.</summary>
public sealed class CrosshairTests
{
    /// <summary>The player looks to the right.</summary>
    [Resource("Game_SA_E1_93")]
    class Level : LevelScene
    {
        /// <summary>
        /// The enemy behind is two cells away and the one ahead four, so a choice by distance alone
        /// would take the wrong one.
        /// </summary>
        static readonly BattleMap Map = new(
            """
            .......
            b.@...a
            .......
            """)
        { Marks = "b" };

        protected override BattleMap Ground => Map;

        /// <summary>
        /// The two levels below inherit this cast and replace only the ground, which is why their
        /// maps use the same three signs.
        /// </summary>
        protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
        {
            ['@'] = Player(yaw: 90),
            ['a'] = Enemy(TankType.E2, BTAILevel.Training0, yaw: 90, hp: 4000, damage: 0),
            ['b'] = Enemy(TankType.E2, BTAILevel.Training0, yaw: 90, hp: 4000, damage: 0),
        };
    }

    /// <summary>A high block in the middle.</summary>
    [Resource("Game_SA_E1_89")]
    sealed class CoveredLevel : Level
    {
        /// <summary>
        /// The block is in the fifth of nine columns and the third of five rows, the very middle,
        /// which the test takes for the origin of the world.
        /// </summary>
        static readonly BattleMap Map = new(
            """
            .........
            .@......a
            ....2....
            ........b
            .........
            """)
        { Marks = "b" };

        protected override BattleMap Ground => Map;
    }

    /// <summary>Two enemies before a bank and on it, far behind its edge.</summary>
    [Resource("Game_SA_E1_88")]
    sealed class BankLevel : Level
    {
        /// <summary>
        /// Both enemies are to the right of the player here. Behind means the one on the flat
        /// ground, in the fifth column, and Ahead the one on the bank, in the seventh, two cells
        /// past its edge.
        /// </summary>
        static readonly BattleMap Map = new(
            """
            ....1111
            .@..11b1
            ....1111
            ....a111
            """)
        { Marks = "b" };

        protected override BattleMap Ground => Map;
    }

    /// <summary>
    /// Goes by X alone, wherever the player is or looks, and is worked out anew at each use.
    /// </summary>
    static BaseLifeObject Ahead => GameOverDetector.Instance!.Enemies.MaxBy(static enemy => enemy.Object.Position.X)!;
    static BaseLifeObject Behind => GameOverDetector.Instance!.Enemies.MinBy(static enemy => enemy.Object.Position.X)!;

    /// <summary>
    /// Turns the place into a point on the screen as the camera sees it now, then gives the game
    /// two frames to take it in. The pointer does not follow if the place or the camera moves
    /// later.
    /// </summary>
    static void PointAt(Vector3 place)
    {
        var seen = Camera.Main!.ToScreen(place);
        InputDevices.PointAt(new(seen.X, seen.Y));
        Frames(2);
    }

    [GameTest]
    public void Who_has_the_keyboard_alone_fires_at_the_enemy_before_him()
    {
        Enter("Game_SA_E1_93");
        Strike(Key.Space);
        Frames(2 * Second);
        Assert.That((Ahead.hp < 4000, Behind.hp), Is.EqualTo((true, 4000)));
        // From here the pointer decides: about a second after its move it still overrules the
        // choice by key, and about four seconds after it no longer does.
        PointAt(Behind.Center);
        Frames(Second);
        Strike(Key.Space);
        Frames(2 * Second);
        // Ahead was hit by the first shot already, so the last check needs this value and not
        // 4000.
        var left = Ahead.hp;
        Assert.That(Behind.hp, Is.LessThan(4000), "the mouse has moved just now");
        Frames(Second);
        Strike(Key.Space);
        Frames(2 * Second);
        Assert.That(Ahead.hp, Is.LessThan(left), "and now it rests again");
    }

    [GameTest]
    public void Who_has_the_keyboard_alone_fires_at_somebody_who_touches_him_from_behind()
    {
        Enter("Game_SA_E1_93");
        // At 2.8 from the player this enemy is preferred to the one ahead. In the test above, from
        // his starting place, he was not.
        Behind.Object.Position = Player.Object.Position - new Vector3(2.8f, 0, 0);
        Strike(Key.Space);
        Frames(2 * Second);
        Assert.That((Ahead.hp, Behind.hp < 4000), Is.EqualTo((4000, true)));
    }

    /// <summary>Nobody means to let him go who races past.</summary>
    [GameTest]
    public void Who_has_the_keyboard_alone_keeps_to_whom_he_has_aimed_at()
    {
        Enter("Game_SA_E1_93");
        Strike(Key.Space);
        Frames(2 * Second);
        var left = Ahead.hp;
        // The other enemy is now only 80 degrees aside and also nearer, so nothing but the earlier
        // shot speaks for the one who is hit again.
        Player.Object.Rotation = Space.Turn(0, -10, 0); // he is 100 degrees aside now
        Frames(5);
        Strike(Key.Space);
        Frames(2 * Second);
        Assert.That(Ahead.hp, Is.LessThan(left));
    }

    /// <summary>The player is left of the block and looks right; places are metres from its middle, to the right and up. The block stands between him and the camera, or his enemies.</summary>
    [GameTest]
    [TestCase(0, 4, 0, 4, 7, 0, 1, TestName = "By keys one hits the farther enemy if the nearer is behind a wall")]
    [TestCase(3, 1.5f, 2.9f, 9, -5, 1, 0, TestName = "By keys one hits also whom the camera cannot see")]
    [TestCase(1.2f, 3, 1.7f, 10, -5, 1, 0, TestName = "By keys one hits an enemy who looks out behind a corner")]
    [TestCase(0, -8, -7, 5, 0, 1, 0, TestName = "By keys one hits the enemy behind one's back if a wall is ahead")]
    [TestCase(0, 4, 0, 5.5f, 0, 0, 0, TestName = "By keys nobody shoots at the wall that hides his enemies")]
    public void Keys_mean_whom_a_shot_can_reach(float up, float nearX, float nearUp, float farX, float farUp, int nearHits, int farHits)
    {
        Enter("Game_SA_E1_89");
        var wall = Vector3.Zero;
        var bursts = new List<Vector3>();
        // The event is static, so the handler is taken off again after the shot and does not hear
        // later battles.
        CommandAbleExplosionObject.onCommandableObjectExplod += Note;
        // Either enemy can play either part, as both have the same health and are put in their
        // places only now.
        var (near, far) = (GameOverDetector.Instance!.Enemies.First(), GameOverDetector.Instance!.Enemies.Last());
        // "Up" is Z. In the first case the way to the nearer enemy at (4, 0) leads through the
        // block, while the way to the farther one at (4, 7) is already 2.3 up where the block
        // begins, at X = -2, and so passes it.
        Player.Object.Position = wall + new Vector3(-5, 0, up);
        (near.Object.Position, far.Object.Position) = (wall + new Vector3(nearX, 0, nearUp), wall + new Vector3(farX, 0, farUp));
        Frames(Second);
        Strike(Key.Space);
        Frames(2 * Second);
        CommandAbleExplosionObject.onCommandableObjectExplod -= Note;
        // Each enemy counts as 0 or 1: whether he was hit at all, not how often.
        Assert.That((near.hp < 4000 ? 1 : 0, far.hp < 4000 ? 1 : 0), Is.EqualTo((nearHits, farHits)));
        // No shell may burst on the block either. In the case without a hit, this shows that none
        // was wasted on it.
        Assert.That(bursts, Has.None.Matches<Vector3>(place => Math.Abs(place.X - wall.X) < 2 && Math.Abs(place.Z - wall.Z) < 2));

        void Note(CommandAbleExplosionObject shell) => bursts.Add(shell.Object.Position);
    }

    /// <summary>Both are ahead, and the nearer one is behind a sponge.</summary>
    [GameTest]
    public void Keys_mean_whom_the_first_shot_hits()
    {
        Enter("Game_SA_E1_93");
        Ahead.Object.Position = Player.Object.Position + new Vector3(7, 0, 0);
        Behind.Object.Position = Player.Object.Position + new Vector3(9, 0, 5);
        Template.Make("Arenas/Sponge/Pink", at: Player.Object.Position + new Vector3(4, 0, 0)).Rotation = Space.Turn(0, 90, 0);
        // The moves have swapped the order: the former Ahead is at 7 and the former Behind at 9.
        // So both are looked up once more by X and kept, the one at 7 being in line with the
        // sponge at 4.
        var (hidden, free) = (GameOverDetector.Instance!.Enemies.MinBy(static enemy => enemy.Object.Position.X)!, GameOverDetector.Instance.Enemies.MaxBy(static enemy => enemy.Object.Position.X)!);
        Strike(Key.Space);
        Frames(2 * Second);
        Assert.That((hidden.hp, free.hp < 4000), Is.EqualTo((4000, true)));
    }

    [GameTest]
    public void The_crosshair_is_barred_if_the_edge_of_a_bank_would_stop_the_shot()
    {
        Enter("Game_SA_E1_88");
        var crosshair = Scene.Find<Crosshair>()!;
        // The colour and the bar must change together: a free enemy gives OnEnemy without a bar,
        // one whom the edge protects gives Covered with it.
        PointAt(Behind.Center);
        Assert.That((crosshair.Gauge.Color, crosshair.Bar.IsActive), Is.EqualTo((Crosshair.OnEnemy, false)));
        PointAt(Ahead.Center);
        Assert.That((crosshair.Gauge.Color, crosshair.Bar.IsActive), Is.EqualTo((Crosshair.Covered, true)));
    }

    /// <summary>The camera sees the planks, and the gun sees below them.</summary>
    [GameTest]
    public void Who_is_below_a_bridge_is_meant_and_hit()
    {
        Enter("Game_SA_E1_93");
        var crosshair = Scene.Find<Crosshair>()!;
        // The slab is 0.2 thick and centred 2.5 above the enemy's position, so there is room below
        // it up to 2.4 for a level shot.
        Place(new("planks", at: Ahead.Object.Position + new Vector3(0, 2.5f, 0)) { new BoxCollider { Size = new(6, 0.2f, 5) } });
        PointAt(Ahead.Center);
        Assert.That(crosshair.Gauge.Color, Is.EqualTo(Crosshair.OnEnemy));
        // Fires by pressing and releasing at the pointer, since a key might choose a target of its
        // own.
        InputDevices.TouchDown(0, InputDevices.Pointer);
        Frames(2);
        InputDevices.TouchUp(0, InputDevices.Pointer);
        Frames(Second);
        Assert.That(Ahead.hp, Is.LessThan(4000));
        // The curtain is 2.2 from the enemy on the player's side. The pointer stays where it is,
        // so the crosshair has to notice by itself that the way is closed.
        Place(new("curtain", at: Ahead.Object.Position - new Vector3(2.2f, 0, 0)) { new BoxCollider { Size = new(0.2f, 8, 6) } });
        Frames(2 * Second);
        Assert.That(crosshair.Gauge.Color, Is.EqualTo(Color.White), "no shot gets there now");
    }

    [GameTest]
    public void Whom_his_own_blast_has_hurt_reads_once_that_it_does()
    {
        Enter("Game_SA_E1_93");
        Player.invincible = false;
        new Damage { damage = 100 }.Apply(Player, source: Ahead.Object);
        Assert.That(Warnings(), Is.Zero);
        // The first damage came from an enemy and must bring no tip, this one is his own and
        // brings it, and the third must not add a second one.
        new Damage { damage = 100 }.Apply(Player, source: Player.Object);
        Assert.That(Warnings(), Is.EqualTo(1));
        new Damage { damage = 100 }.Apply(Player, source: Player.Object);
        Assert.That(Warnings(), Is.EqualTo(1));

        static int Warnings()
        {
            // Two frames let a tip appear. It is known by its localized text, so the count holds
            // in any language, and only tips that are active at this moment count.
            Frames(2);
            return Scene.FindAll<GameTipsCell>().Count(static tip => tip.Object.IsActive && tip.text.Text == Localization.Get("own_blast_hurts"));
        }
    }

    /// <summary>The player looks right. The barrel and an enemy are so many metres ahead of him, and beside his way.</summary>
    [GameTest]
    [TestCase(7, 1, 11, 0, true, TestName = "By keys one hits the barrel at which one points")]
    [TestCase(7, 2.5f, 11, 0, false, TestName = "By keys one hits the enemy if the barrel lies aside")]
    [TestCase(7, 2.5f, 11, -7, true, TestName = "By keys one hits the barrel if the enemy lies farther aside")]
    [TestCase(12, 4, 6, -3.5f, false, TestName = "By keys one hits the enemy aside if the barrel is far")]
    [TestCase(13, 1, 11, 0, false, TestName = "By keys one hits the enemy if he is nearer than the barrel")]
    public void Keys_mean_devices(float ahead, float aside, float enemyAhead, float enemyAside, bool isMeant)
    {
        Enter("Game_SA_E1_93");
        // The barrel at 7 ahead and 2.5 aside is about 20 degrees off: it loses to an enemy
        // straight ahead but wins against one at 11 and 7, about 32 degrees off. Angle is not all:
        // at 12 and 4, some 18 degrees off, it loses to an enemy at 6 and 3.5, some 30 degrees off
        // but only half as far.
        Ahead.Object.Position = Player.Object.Position + new Vector3(enemyAhead, 0, enemyAside);
        var barrel = Template.Make("Props/Barrel", at: Player.Object.Position + new Vector3(ahead, 0, aside));
        Strike(Key.Space);
        Frames(2 * Second);
        Assert.That(barrel.Get<NetExplosionBarrel>().Exploded, Is.EqualTo(isMeant));
    }

    [GameTest]
    public void The_crosshair_is_red_over_an_enemy_ticks_on_a_hit_and_gives_the_arrow_back()
    {
        Enter("Game_SA_E1_93");
        var crosshair = Scene.Find<Crosshair>()!;
        // An empty spot beside the player gives the state at rest: white, a full gauge and no
        // arrow.
        PointAt(Player.Object.Position + new Vector3(2, 0, 2));
        Assert.That((crosshair.Gauge.Color, crosshair.Gauge.FillAmount, InputDevices.IsPointerHidden), Is.EqualTo((Color.White, 1f, true)));
        PointAt(Player.Center);
        Assert.That(crosshair.Gauge.Color, Is.EqualTo(Color.White), "he is no enemy of his own");
        PointAt(Ahead.Center);
        Assert.That(crosshair.Gauge.Color, Is.EqualTo(Crosshair.OnEnemy));
        // The tick answers only to damage that the player deals, so damage that he takes is tried
        // first, while no tick can be left over from before.
        new Damage { damage = 100 }.Apply(Player, source: Ahead.Object);
        Frames();
        Assert.That(crosshair.Tick.Object.IsActive, Is.False, "that was not his");
        new Damage { damage = 100 }.Apply(Ahead, source: Player.Object);
        Frames();
        Assert.That(crosshair.Tick.Object.IsActive);
        Strike(Key.Space);
        Frames(5);
        // Five frames after the shot the gauge has dropped from 1 and is filling again, so it must
        // be above zero but still low.
        Assert.That(crosshair.Gauge.FillAmount, Is.InRange(0.01f, 0.3f));
        Strike(Key.Escape);
        Frames(Second);
        Assert.That(InputDevices.IsPointerHidden, Is.False);
    }
}
