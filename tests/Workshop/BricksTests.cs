/*
 * Tests bricks that wear away by quarters, from the arithmetic of QuadLife to whole battles. A
 * quarter's wear runs from 0, whole, to 3, gone. The battle tests open a TestBattle first, since
 * Build looks for its module in the loaded scene; then they draw a map, wear bricks with Burn,
 * with shells or by writing to Blocks, and run frames before they look at what fell, who gets
 * through or what a guest sees. The tests of QuadLife and MapBlocks alone need no map in the
 * scene.
 */
using Game.Account;
using Game.Ai.Navigation;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Surroundings;
using Game.Data.Workshop;
using Game.Devices.Pickups;
using Game.Workshop;
using Game.Workshop.Blocks;
using Tests.Ai;
using Tests.Net;
using Range = Tests.Combat.Projectiles.Range;

namespace Tests.Workshop;

public sealed class BricksTests
{
    /// <summary>Neither the player nor his opponents come to this map: his place is taken.</summary>
    static CMapRoot Build(string drawing)
    {
        PlayerTankSetter.instance!.Object.Add(new SceneObject("nobody"));
        // The slashes of a drawing become line breaks. The first line is the kind of game, then
        // comes a row for each z, the highest first; within a row two spaces part the layers, from
        // the floor up. In "SinglePlay/E##X  .b..  ..../####  .t..  ....", b is at (1, 1, 1) and t
        // at (1, 1, 0).
        Scene.Find<CMapGameSceneModule>()!.BuildScene(MapDrawing.Read(drawing.Replace('/', '\n')));
        return Scene.Find<CMapRoot>()!;
    }

    /// <summary>From the side at which x is lowest.</summary>
    static void Burn(CMapRoot root, XYZPos cell, float seconds, bool hasAP, float aside = 0)
    {
        // A block reaches 1.5 from its middle, so the beam starts half a unit before its face. The
        // ray of 5 ends 3 past the middle: once the near quarter is gone, it strikes the one
        // behind.
        var from = root.Object.PointToWorld(MapBlocks.PlaceOf(cell) + new Vector3(-2, 1, aside));
        // The thousandth keeps rounding in the sum of frame times from adding a frame, which could
        // wear a quarter further than the test expects.
        for (var time = 0f; time < seconds - 0.001f; time += Time.Delta)
        {
            Application.Current.Frame(Time.Step);
            // Cast anew in each frame, as a quarter may go during the burn. Something must stand
            // in the way to the last frame, so callers may not burn longer than the quarters in
            // line last.
            Assert.That(World.Ray(from, Vector3.UnitX, out var hit, Layer.Default, 5), Is.True);
            foreach (var block in hit.Object.FindAllAbove<IConstruct_QuadObject>())
                block.OnHitByLaser(hit, hasAP);
        }
    }

    /// <summary>
    /// Seen from the middle, quarter 0 lies at +x +z, 1 at +x -z, 2 at -x -z and 3 at -x +z. At
    /// equal distance the lowest number wins: with 0 gone, a hit at (0.75, 0.75) is as near to 1 as
    /// to 3, and strikes 1.
    /// </summary>
    [GameTest]
    [TestCase(0, 0, 0.75f, 0.75f, 0)]
    [TestCase(0, 0, 0, 0, 0, TestName = "Between_all_the_first_is_struck")]
    [TestCase(0, 0, 0.75f, 0, 0, TestName = "Between_two_the_first_is_struck")]
    [TestCase(3, 0, 0.75f, 0.75f, 1, TestName = "What_is_gone_lets_hits_through_to_the_next")]
    [TestCase(3, 3, -1.5f, -0.2f, 2)]
    public void A_hit_strikes_the_nearest_quarter_that_stands(int first, int second, float x, float z, int expected) =>
        Assert.That(new QuadLife { l0 = first, l1 = second }.StruckAt(new(x, z)), Is.EqualTo(expected));

    /// <summary>Who fires at the middle of a brick opens a way with six shots, not with twelve.</summary>
    [GameTest]
    [TestCase("0000", 0.1f, 1, -0.75f, 1.1f)]
    [TestCase("0000", -0.1f, 1, -0.75f, -1.1f)]
    [TestCase("0000", -0.1f, -1, 0.75f, -1.1f)]
    [TestCase("0001", -0.1f, 1, -0.75f, 1.1f, TestName = "He goes on where he has begun")]
    [TestCase("0030", 0.1f, 1, 0.75f, -1.1f, TestName = "Then he hits what stands behind that")]
    [TestCase("3003", 0.1f, 1, -1.5f, 0.1f, TestName = "Once there is a way he aims for himself")]
    public void Shots_at_a_brick_open_one_half_of_it(string wear, float aside, int way, float x, float z)
    {
        var life = new QuadLife { l0 = wear[0] - '0', l1 = wear[1] - '0', l2 = wear[2] - '0', l3 = wear[3] - '0' };
        // The shooter looks along x from the brick's face. A whole brick is aimed at in the near
        // quarter on his side of the middle, at 1.1 rather than its centre of 0.75. With "0001" he
        // stands at z -0.1 but aims at +1.1, where quarter 3 is already worn. With "3003" the half
        // at +z is open, and his own place comes back unchanged. One half takes 2 quarters of 3
        // hits each, hence six shots.
        Assert.That(life.WeakSpot(new(-1.5f * way, aside), new(way, 0)), Is.EqualTo(new Vector2(x, z)));
    }

    /// <summary>
    /// Wear below 3 takes nothing off the solid shape, so "0120" is one full box. With only quarter
    /// 2 gone, two halves cover the rest and overlap in quarter 0. Opposite quarters, as in "3030",
    /// give two separate boxes.
    /// </summary>
    [GameTest]
    [TestCase("0120", "(-1.5,-1.5)-(1.5,1.5)")]
    [TestCase("0030", "(0,-1.5)-(1.5,1.5) (-1.5,0)-(1.5,1.5)")]
    [TestCase("3030", "(0,-1.5)-(1.5,0) (-1.5,0)-(0,1.5)")]
    [TestCase("3300", "(-1.5,-1.5)-(0,1.5)")]
    [TestCase("3330", "(-1.5,0)-(0,1.5)")]
    [TestCase("3333", "")]
    public void What_stands_of_a_brick_is_solid(string wear, string boxes)
    {
        var life = new QuadLife { l0 = wear[0] - '0', l1 = wear[1] - '0', l2 = wear[2] - '0', l3 = wear[3] - '0' };
        // The invariant culture keeps the decimal point, whatever the machine's language.
        Assert.That(string.Join(" ", life.Boxes().Select(static box => FormattableString.Invariant($"({box.Min.X},{box.Min.Y})-({box.Max.X},{box.Max.Y})"))), Is.EqualTo(boxes));
    }

    [GameTest]
    public void A_beam_takes_a_second_and_a_half_for_clay_and_only_a_piercing_one_wears_tin()
    {
        using var battle = new TestBattle("ConstructGameScene", isHost: true);
        var root = Build("SinglePlay/E##X  .b..  ..../####  .t..  ....");
        var (clay, tin) = (new XYZPos(1, 1, 1), new XYZPos(1, 1, 0));
        // An aside of 0.7 is on the +z side, so the beam meets quarter 3 first. Clay loses a level
        // each half second: 1.44 seconds make 2 levels, and the 0.06 below complete the third, so
        // the time already burnt must carry over between calls.
        Burn(root, clay, 1.44f, hasAP: false, aside: 0.7f);
        Assert.That(root.Blocks![clay].Wear, Is.EqualTo(new QuadLife { l3 = 2 }));
        Burn(root, clay, 0.06f, hasAP: false, aside: 0.7f);
        Assert.That(root.Blocks[clay].Wear, Is.EqualTo(new QuadLife { l3 = 3 }));
        Burn(root, tin, 3, hasAP: false);
        Assert.That(root.Blocks[tin].Wear.IsWhole);
        Burn(root, tin, 2, hasAP: true, aside: -0.7f);
        Assert.That(root.Blocks[tin].Wear, Is.EqualTo(new QuadLife { l2 = 1 }));
    }

    /// <summary>
    /// The cases add up: SS wears brick by 1, HE by 2 more, an ap of 20 by 1 more, and tin takes 1
    /// off. HE with ap 20 on tin is 1 + 2 + 1 - 1 = 3.
    /// </summary>
    [GameTest]
    [TestCase(Block.Brick, ExplosionObjectType.SS, 0, 1)]
    [TestCase(Block.Brick, ExplosionObjectType.SS, 20, 2)]
    [TestCase(Block.Brick, ExplosionObjectType.HE, 0, 3)]
    [TestCase(Block.Tin, ExplosionObjectType.SS, 0, 0)]
    [TestCase(Block.Tin, ExplosionObjectType.SS, 20, 1)]
    [TestCase(Block.Tin, ExplosionObjectType.HE, 0, 2)]
    [TestCase(Block.Tin, ExplosionObjectType.HE, 20, 3)]
    public void Shells_wear_a_quarter_by_what_they_are(int kind, ExplosionObjectType shell, int ap, int wear)
    {
        using var battle = new TestBattle("ConstructGameScene", isHost: true);
        var root = Build("SinglePlay/E###X  .....  ...../#####  ..b..  ...../#####  .....  .....");
        // The brick in the drawing only holds the place; the block under test replaces it.
        root.Blocks![new(2, 1, 1)] = new(kind);
        // Flies along +x at z 0.5, so it meets quarter 3. The damage is the same in each case, and
        // the wear turns on shell, ap and block alone.
        Range.Fire(shell: shell, from: root.TopOf(new(0, 0, 1)) + new Vector3(0, 0.7f, 0.5f), velocity: new(15, 0, 0), damage: new() { damage = 500, ap = ap });
        battle.Frames(40);
        Assert.That(root.Blocks[new(2, 1, 1)].Wear, Is.EqualTo(new QuadLife { l3 = wear }));
    }

    [GameTest]
    public void A_tree_goes_with_the_brick_on_which_it_stood_and_a_barrel_falls()
    {
        using var battle = new TestBattle("ConstructGameScene", isHost: true);
        var root = Build("PVP/####  .bb.  .To.");
        battle.Frames(20);
        var (tree, barrel) = (root.Find(21).Single(), root.Find(19).Single().SubNetObject!);
        var height = barrel.Position.Y;
        foreach (var x in new[] { 1, 2 })
            root.Blocks![new(x, 1, 0)] = new(Block.Brick) { Wear = QuadLife.AllGone };
        battle.Frames(60);
        Assert.That(tree.IsDestroyed);
        // The barrel stood one layer above the floor's neighbour and drops by that layer, 2 units.
        Assert.That(height - barrel.Position.Y, Is.EqualTo(2).Within(0.3f));
    }

    [GameTest]
    public void Wood_comes_down_when_the_last_quarter_below_it_is_gone()
    {
        using var battle = new TestBattle("ConstructGameScene", isHost: true);
        var root = Build("PVP/####  .b..  .#..");
        // Three seconds take both quarters in line, 1.5 for quarter 3 and 1.5 for quarter 0 behind
        // it. The wood still has the two at -z to stand on, until the second burn takes them.
        Burn(root, new(1, 1, 0), 3, hasAP: false, aside: 0.7f);
        Assert.That(root.Blocks![new(1, 2, 0)].IsAir, Is.False);
        Burn(root, new(1, 1, 0), 3, hasAP: false, aside: -0.7f);
        Assert.That(root.Blocks[new(1, 2, 0)].IsAir);
        // Looks straight down from above: if anything solid were left of the brick or the wood,
        // the ray would stop above the top of the floor.
        Assert.That(World.Ray(root.TopOf(new(1, 5, 0)), -Vector3.UnitY, out var floor, Layer.Default, 20) ? floor.Point.Y : 0, Is.EqualTo(root.TopOf(default).Y).Within(0.01f));
        battle.Frames(60); // it falls, and lands
    }

    /// <summary>An arch of wood stays, for its other foot holds it. What hung in the air from the beginning does not care.</summary>
    [GameTest]
    [TestCase("#####  .b...  .b...", "1,2,0", TestName = "A_brick_falls_with_the_one_below_it")]
    [TestCase("#####  .b.b.  .###.", "", TestName = "An_arch_stands_on_its_other_foot")]
    [TestCase("#####  .b...  .###.", "1,2,0 2,2,0 3,2,0", TestName = "Wood_falls_with_the_brick_that_held_it")]
    [TestCase("#####  .bX..  .###.", "", TestName = "An_exit_holds_what_touches_it")]
    [TestCase("#.###  .....  .bb..", "", TestName = "What_has_always_hung_in_the_air_stays_there")]
    public void What_hung_on_a_brick_falls_with_it(string drawing, string expected)
    {
        var blocks = new MapBlocks(new(5, 1));
        foreach (var thing in MapDrawing.Read("PVP\n" + drawing).data.Things())
            blocks[thing.Cell] = new(thing.RawID, thing.Rotation);
        // The first brick in All is the one that goes. Where two stand on each other this must be
        // the lower one, as the upper is expected to fall.
        var gone = blocks.All.First(static block => block.Block.RawID == Block.Brick).Cell;
        blocks[gone] = blocks[gone] with { Wear = QuadLife.AllGone };
        // Sorted as text, so the test does not depend on the order in which FallWith finds the
        // cells.
        Assert.That(string.Join(" ", blocks.FallWith(gone).Select(static cell => $"{cell.x},{cell.y},{cell.z}").Order()), Is.EqualTo(expected));
    }

    /// <summary>
    /// A floor of 9 by 3 cells with a wall of three bricks across it at x 4. The tests open the
    /// middle one, at (4, 1, 1).
    /// </summary>
    const string Gap = "SinglePlay/####b####  ....b....  ........./E#######X  ....b....  ........./#########  ....b....  .........";

    /// <summary>Its half at +z is gone: a way along x.</summary>
    static readonly QuadLife HalfGone = new() { l0 = 3, l3 = 3 };

    [GameTest]
    [TestCase(TankType.E1, 0, true)]
    [TestCase(TankType.E1, 0.5f, true)]
    [TestCase(TankType.E1, -0.5f, true)]
    [TestCase(TankType.T1, 0.3f, true)]
    [TestCase(TankType.E10, 0, false)]
    public void Slim_tanks_slip_through_half_a_brick(TankType type, float aside, bool passes)
    {
        using var battle = new TestBattle("ConstructGameScene", isHost: true);
        var root = Build(Gap);
        root.Blocks![new(4, 1, 1)] = new(Block.Brick) { Wear = HalfGone };
        // The open half reaches from z 0 to 1.5, so its middle is at 0.75, and aside is how far
        // off that middle the tank starts. It is turned to face +x, towards the wall.
        var tank = Template.Draft(ResourcePath.TankRoot + type);
        (tank.LocalPosition, tank.LocalRotation) = (root.TopOf(new(2, 0, 1)) + new Vector3(0, 0.05f, 0.75f + aside), Space.Turn(0, 90));
        var body = tank.Get<NetTankBody>();
        body.controledByPlayer = false;
        Scene.Active.Add(tank);
        Network.Spawn(tank);
        // One speed for each type, so that the distance covered tells of its width and not of its
        // engine.
        body.BuffSpeed.BaseV = 3;
        for (var i = 0; i < 300; i++)
        {
            body.ApplyMoveTowards(Vector2.UnitX, 1);
            battle.Frames();
        }
        Assert.That(body.IsSlim, Is.EqualTo(passes));
        // The middle of cell 5 is 3 units past that of the brick, so a tank stuck in the gap does
        // not count as through.
        Assert.That(tank.Position.X > root.TopOf(new(5, 0, 1)).X, Is.EqualTo(passes), $"it stands at {tank.Position}");
    }

    [GameTest]
    public void Drivers_know_a_gap_a_second_after_it_has_opened()
    {
        using var battle = new TestBattle("ConstructGameScene", isHost: true);
        var root = Build(Gap);
        var (ground, way, (here, there)) = (NavGround.instance!, new List<Vector3>(), (root.TopOf(new(1, 0, 1)), root.TopOf(new(7, 0, 1))));
        Assert.That(ground.FindPath(here, there, way, isSlim: true), Is.False);
        Burn(root, new(4, 1, 1), 1.5f, hasAP: false, aside: 0.7f);
        Burn(root, new(4, 1, 1), 1.5f, hasAP: false, aside: 0.8f); // the one behind
        Assert.That(root.Blocks![new(4, 1, 1)].Wear, Is.EqualTo(HalfGone));
        // The ground does not learn of the hole at once, so the path is asked for only after these
        // frames.
        battle.Frames(52);
        Assert.That(ground.FindPath(here, there, way, isSlim: true));
        Assert.That(ground.FindPath(here, there, way), Is.False, "for others it is too narrow");
    }

    [GameTest]
    public void The_computer_drives_through_a_gap()
    {
        // A fixed seed makes the computer's choices the same in each run.
        Chance.Source = new Random(2).NextDouble;
        using var battle = new TestBattle("ConstructGameScene", isHost: true);
        var root = Build(Gap.Replace("SinglePlay", "PVP").Replace('E', '#').Replace('X', '#'));
        var wall = root.TopOf(new(4, 0, 1)).X;
        var tank = Arena.Drive(BTAILevel.CasualPVPAI, root.TopOf(new(1, 0, 1)));
        battle.Frames(500);
        Assert.That(tank.Object.Position.X, Is.LessThan(wall), "there is no way yet");
        root.Blocks![new(4, 1, 1)] = new(Block.Brick) { Wear = HalfGone };
        // The wear was written straight into Blocks, and the test itself asks for new ground, so
        // that the driver can find the gap.
        root.RequestUpdateNavMesh();
        var crossings = 0;
        for (var (step, side) = (0, -1); step < 3000; step++)
        {
            battle.Frames();
            // side is -1 while the tank counts as being at the lower x, and 1 beyond the wall. It
            // changes only when the tank is more than 2 past the wall's middle, outside the
            // brick's 1.5, so rocking in the gap adds nothing. More than one crossing means that
            // it also came back.
            if ((tank.Object.Position.X - wall) * side < -2)
                (side, crossings) = (-side, crossings + 1);
        }
        Assert.That(crossings, Is.GreaterThan(1));
    }

    /// <summary>It has E1 fire twelve shots at most, and drives in.</summary>
    [GameTest]
    public void The_computer_breaks_a_hut_open_for_what_lies_in_it()
    {
        Chance.Source = new Random(2).NextDouble;
        using var battle = new TestBattle("ConstructGameScene", isHost: true);
        // The cube lies at (5, 1, 1) with bricks in all eight cells around it, so it can be
        // reached only by breaking one.
        var root = Build("PVP/########  ....bbb./########  ....b?b./########  ....bbb.");
        battle.Frames(10);
        var cube = root.Find(6).Single().SubNetObject!.Get<NetRandomCube>();
        Arena.Drive(BTAILevel.DodgePVPAI, root.TopOf(new(0, 0, 1)));
        // Looks once a second and stops as soon as the cube is taken, after 60 seconds at the
        // latest.
        for (var second = 0; second < 60 && !cube.Triggered; second++)
            battle.Frames(Second);
        Assert.That(cube.Triggered);
    }

    /// <summary>
    /// Searches the active scene, so within guest.Do it tells what the guest sees.
    /// </summary>
    static bool HasBang() => Scene.Active.FindAllBelow<Debris>().Count > 0;

    [GameTest]
    public void Who_comes_later_finds_the_same_holes_without_a_bang()
    {
        AppController.Type = ApplicationType.FightServer;
        using var battle = new TestBattle("Built/ConstructGameScene-BackDoor");
        var root = Scene.Find<CMapRoot>()!;
        // The cell at the lower x must be air, because Burn starts its beam there.
        var brick = root.Blocks!.All.First(block => block.Block.RawID == Block.Brick && root.Blocks[block.Cell + new XYZPos(-1, 0, 0)].IsAir).Cell;
        Burn(root, brick, 1.5f, hasAP: false, aside: 0.7f);
        var guest = battle.Join();
        battle.Frames(5);
        // Quarter 3 went before the guest joined: he must know the hole but find no debris. The
        // next quarter goes while he watches, and then there must be some.
        Assert.That(guest.Do(() => (Scene.Find<CMapRoot>()!.Blocks![brick].Wear, HasBang())), Is.EqualTo((new QuadLife { l3 = 3 }, false)));
        Burn(root, brick, 1.5f, hasAP: false, aside: -0.7f);
        battle.Frames(5);
        Assert.That(guest.Do(() => (Scene.Find<CMapRoot>()!.Blocks![brick].Wear, HasBang())), Is.EqualTo((new QuadLife { l2 = 3, l3 = 3 }, true)));
    }

    /// <summary>From a foreign server may come anything.</summary>
    [GameTest]
    public void No_brick_is_worn_more_than_away()
    {
        AppController.Type = ApplicationType.FightServer;
        using var battle = new TestBattle("Built/ConstructGameScene-BackDoor");
        var (root, guest) = (Scene.Find<CMapRoot>()!, battle.Join());
        var brick = root.Blocks!.All.First(static block => block.Block.RawID == Block.Brick).Cell;
        // Sent from the server and read at the guest, who must bring each quarter into 0 to 3: 77
        // becomes 3, -5 becomes 0, and 1 stays.
        root.Object.Get<Construct_QuadObject>().RpcSetQuad(CMapCommon.XYZPos_To_IntPos(brick, root.boundXZ), new() { l0 = 77, l1 = -5, l2 = 1 });
        battle.Frames(5);
        Assert.That(guest.Do(() => Scene.Find<CMapRoot>()!.Blocks![brick].Wear), Is.EqualTo(new QuadLife { l0 = 3, l2 = 1 }));
    }

    [GameTest]
    public void Whoever_gets_a_damaged_map_reads_so_and_leaves()
    {
        NetGameControllerBase.Order = new("Game_OL_17") { Built = new() { map_id = 7, data = MapDrawing.Read("PVP\n#####").data } };
        using var battle = new TestBattle("Game_OL_17");
        // Spoilt only after the server has loaded its own map, so it is the guest who stumbles
        // over it. He must end in the start scene with the message on show.
        Scene.Find<NetConstructGameController>()!.currentMapData!.data.data["51"] = ";;;zzzz";
        var guest = battle.Start();
        battle.Until(() => guest.Do(static () => AlertView.IsShown));
        Assert.That(guest.Do(static () => (AlertView.instance!.alertText.Text, Scene.Active.Name)),
            Is.EqualTo((Localization.Get("failed_to_get_map"), "0Start")));
    }

    /// <summary>He could bump into such a tree, and believe that the bush hides him.</summary>
    [GameTest]
    public void Who_comes_later_sees_nothing_hang_over_a_hole()
    {
        // On the upper layer, trees stand at x 1 and 3 and bushes at 2 and 4, each on its own
        // brick. With bricks 1 and 2 gone before the guest joins, he must find things at 3 and 4
        // and a bush at 4 only, and no dust from a fall he did not see.
        const string Drawing = "PVP\n#####  .bbbb  .T\"T\"";
        NetGameControllerBase.Order = new("Game_OL_17") { Built = new() { map_id = 7, data = MapDrawing.Read(Drawing).data } };
        using var battle = new TestBattle("Game_OL_17");
        var root = Scene.Find<CMapRoot>()!;
        foreach (var x in new[] { 1, 2 })
            root.Blocks![new(x, 1, 0)] = new(Block.Brick) { Wear = QuadLife.AllGone };
        battle.Frames(2);
        var guest = battle.Join();
        Assert.That(guest.Do(See), Is.EqualTo(("3 4", "4", false)));

        static (string Things, string Bushes, bool HasDust) See()
        {
            var root = Scene.Find<CMapRoot>()!;
            return (string.Join(' ', root.Things.Select(static thing => thing.pos.x).Order()), string.Join(' ', root.Bushes.Select(static cell => cell.x)), Scene.FindNamed("Dust") != null);
        }
    }
}
