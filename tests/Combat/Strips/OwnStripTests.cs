/*
 * Checks the strip above the player's own tank: magazine, skills, health bar and reversing lamps.
 * StripStage supplies the tanks, and Drive makes one of them the player's own, which has to happen
 * before its strip is read. The tests then change cooldowns, health or direction, let time pass
 * and look at the strip's parts.
 */
using Game.Combat.Cooldowns;
using Game.Combat.Strips;
using Game.Combat.Turrets;
using static Tests.Combat.Strips.StripStage;

namespace Tests.Combat.Strips;

public class OwnStripTests
{
    [GameTest]
    public void The_player_s_own_says_what_he_can_do_and_not_who_he_is()
    {
        using var stage = new StripStage();
        var (own, other) = (stage.Tank(team: 1), stage.Tank(team: 1));
        stage.Drive(own);
        // The pairs are name and magazine: the own tank shows only the magazine, a comrade only
        // the name.
        Assert.That(new[] { own, other }.Select(tank => StripOf(tank).Parts).Select(parts => (parts.NickName.IsActive, parts.Magazine.IsActive)), Is.EqualTo(new[] { (false, true), (true, false) }));
        Assert.That(StripOf(other).Parts.NickName.Text, Is.EqualTo("tank 1"));
    }

    /// <summary>Each cell as its fill in percent, in capitals if it is ready; then the gauge for all of them.</summary>
    [GameTest]
    [TestCase(1, false, "40")]
    [TestCase(3, false, "100 ready, 100 ready, empty")]
    [TestCase(3, true, "100 ready, 100 ready, 40")]
    public void A_magazine_shows_its_shots_and_what_is_being_loaded(int shots, bool isDrum, string shown)
    {
        using var stage = new StripStage();
        var own = stage.Tank(team: 1);
        stage.Drive(own);
        var gun = own.Object.FindBelow<BaseTurret>()!.fireCD;
        gun.isDumMag = isDrum;
        gun.SetMagCDTimeAndCount(shots, 10);
        // One shot is fired and 4 of 10 seconds pass, hence 40. With three shots two stay ready,
        // and the third cell fills only in a drum; otherwise it stays empty.
        gun.StartCoolDown();
        stage.Seconds(4);
        var cells = StripOf(own).Parts.Magazine.Object.FindAllBelow<Box>().Where(box => box.Object.Name == "shot");
        Assert.That(string.Join(", ", cells.Select(Describe)), Is.EqualTo(shown));

        // Rounds the fill to steps of 5 percent, so 0.41 gives 8 twentieths and thus 40. A fully
        // transparent cell is empty and a white one ready.
        static string Describe(Box cell) => cell.Color.A == 0 ? "empty" : $"{MathF.Round(cell.FillAmount * 20) * 5}{(cell.Color == Color.White ? " ready" : "")}";
    }

    [GameTest]
    public void An_empty_magazine_is_loaded_as_a_whole_and_may_be_forbidden()
    {
        using var stage = new StripStage();
        var own = stage.Tank(team: 1);
        stage.Drive(own);
        var (gun, magazine) = (own.Object.FindBelow<BaseTurret>()!.fireCD, StripOf(own).Parts.Magazine);
        gun.SetMagCDTimeAndCount(2, 1);
        // Two starts use up both shots, so the image for the whole magazine appears and is half
        // full after half of its second.
        gun.StartCoolDown();
        gun.StartCoolDown();
        stage.Seconds(0.5f);
        Assert.That((magazine.magCDImage.IsActive, magazine.magCDImage.FillAmount), Is.EqualTo((true, 0.5f)).Within(0.05f));
        stage.Seconds(0.6f);
        Assert.That((magazine.magCDImage.IsActive, magazine.ForbidMark.IsActive), Is.EqualTo((false, false)));
        var ban = new NegativeCDBuffer();
        gun.AddBuffer(ban);
        // Being the last child puts the mark above the cells, so it must stay behind them in the
        // list.
        Assert.That((magazine.ForbidMark.IsActive, magazine.Object.Children[^1]), Is.EqualTo((true, magazine.ForbidMark)), "above all cells");
        gun.RemoveBuffer(ban);
        Assert.That(magazine.ForbidMark.IsActive, Is.False);
    }

    [GameTest]
    public void Skills_fill_up_while_they_cool_down_and_are_crossed_out_while_they_are_forbidden()
    {
        using var stage = new StripStage();
        var own = stage.Tank(team: 1, skills: 2);
        own.Skills[0].Cooldown.totalCDTime = 2;
        stage.Drive(own);
        var (first, second) = (StripOf(own).Parts.FirstSkill, StripOf(own).Parts.SecondSkill);
        own.Skills[0].Cooldown.StartCoolDown();
        // The hold is not released, so the second skill stays crossed out, although its image is
        // full and white.
        own.Skills[1].Cooldown.Hold();
        stage.Seconds(1);
        Assert.That((first.Image.FillAmount, first.Image.Color, first.ForbidMark.IsActive), Is.EqualTo((0.5f, CooldownCell.Dim, false)).Within(0.03f));
        Assert.That((second.Image.FillAmount, second.Image.Color, second.ForbidMark.IsActive), Is.EqualTo((1f, Color.White, true)));
    }

    [GameTest]
    public void It_flickers_while_little_is_left_and_the_screen_flashes_if_he_wants_to()
    {
        using var stage = new StripStage();
        var own = stage.Tank(team: 1);
        stage.Drive(own);
        var (bar, flash) = (StripOf(own).Parts.Bar.healthSprite, HealthStripManager.instance!.redFlicker.Object);
        // The colour before any damage is the measure for flickering and for the recovery after a
        // repair.
        var usual = bar.Color;
        Hurt(1600);
        Assert.That((Flickers(), flash.IsActive), Is.EqualTo((false, false)));
        // The flash also depends on this setting, so it is switched on before the hit that should
        // show it.
        TankSettingController.BeHitFXProperty.V = true;
        Hurt(100);
        Assert.That((Flickers(), flash.IsActive), Is.EqualTo((true, true)));
        // The colour has to be back at once, before another frame runs; the flash gets a second to
        // die away.
        own.SerAPI_AddHP(500);
        Assert.That(bar.Color, Is.EqualTo(usual));
        stage.Seconds(1);
        Assert.That((Flickers(), flash.IsActive), Is.EqualTo((false, false)));
        own.SerAPI_AddHP(100);
        Assert.That(flash.IsActive, Is.False, "a repair is no hit");

        // The damage must carry the health that is left, so endHP is worked out from the present
        // hp.
        void Hurt(int points) => own.SerSendFinalDamage(new() { pDamage = points, reduceHp = points, endHP = own.hp - points }, null);

        // Lets four frames pass before it looks, so a call also moves the stage on.
        bool Flickers()
        {
            stage.Frames(4);
            return bar.Color != usual;
        }
    }

    [GameTest]
    public void Its_lamps_shine_while_it_drives_backwards()
    {
        using var stage = new StripStage();
        var own = stage.Tank(team: 1);
        stage.Drive(own);
        Assert.That(AreOn(), Is.EqualTo(new[] { false, false }));
        own.Drive(isForward: false);
        Assert.That(AreOn(), Is.EqualTo(new[] { true, true }));
        own.Drive(isForward: true);
        Assert.That(AreOn(), Is.EqualTo(new[] { false, false }));

        // Runs a frame first so that the lamps can follow the last Drive, then copies their states
        // into an array.
        IEnumerable<bool> AreOn()
        {
            stage.Frames();
            return StripOf(own).Parts.ReversingLights.Select(light => light.IsActive).ToArray();
        }
    }
}
