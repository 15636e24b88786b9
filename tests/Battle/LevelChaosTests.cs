/*
 * Throws seeded random events at a running level: keys, drags, deaths, server messages, a lost
 * line, lost focus. The test plays fifty rounds of Upset, each followed by some frames, then
 * restores focus and screen, lets things settle and checks that view, clock and game state agree.
 * After that it looks for the way home within nine tries. One Random decides both the events and
 * the waits between them, so an extra draw anywhere changes all that a seed plays from there on.
 */
using Game.Battle;
using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Combat;
using Game.Combat.Damages;
using Game.Net;
using static Tests.Ui.UiPlay;

namespace Tests.Battle;

/// <summary>Whatever the player, his enemies and the game server do in a level, in whatever order: it neither stops nor gets dark, and leads home.</summary>
public sealed class LevelChaosTests
{
    static readonly string[] Levels = ["Game_SA_E1_0", "Game_SA_E1_1", "Game_SA_Training"];
    static readonly Key[] Keys = [Key.Escape, Key.Escape, Key.Enter, Key.Enter, Key.R, Key.Tab, Key.Right];
    static readonly string[] Words = ["""{"0":0}""", """{"0":10}""", """{"0":0,"1":"{\"unlockTank\":true,\"tankType\":2}"}""", "", "{}", """{"0":"?"}"""];

    static BaseView? View => NetGameController.instance?.ViewControlCenter?.currentView;
    static bool IsTold => AlertView.instance.Alive() is { Object.IsActive: true };

    [GameTest]
    public void The_way_home_is_open([Range(1, 12)] int seed)
    {
        var random = new Random(seed);
        var player = new ServedPlayer(Levels[seed % Levels.Length]);
        for (var i = 0; i < 50; i++)
        {
            Upset(random, player);
            Frames(random.Next(3) == 0 ? random.Next(1, 5) : random.Next(1, 2 * Second));
        }
        (Application.Current.HasFocus, Screen.IsWhole) = (true, true);
        Frames(10 * Second);
        GameTestAttribute.Errors.RemoveAll(static error => error.Contains("请求关卡")); // the server has said no
        // Time must run exactly when the battle is the current view, and that view may stand there
        // only while the state is Playing. In a pause both sides are (false, true). Without a
        // controller there is nothing to compare.
        if (NetGameController.instance?.StandAloneGameState is { } state && Scene.Active.Name != "ProvingGround")
            Assert.That((Time.Scale > 0, state == StandAloneState.Playing || View is not GameViewController), Is.EqualTo((View is GameViewController, true)), $"{state} {View}");
        for (var i = 0; i < 9 && Scene.Active.Name != "1Home"; i++)
        {
            // While an alert is up, Escape goes to it; the level is quit directly only from a
            // pause or a battle with no alert in front.
            if (!IsTold && View is PauseView or GameViewController && NetGameController.instance is { } game)
                game.QuitStandAlone();
            else
                Strike(Key.Escape);
            Frames(2 * Second);
        }
        Assert.That((Scene.Active.Name, BlackImageController.IsDark, Time.Scale), Is.EqualTo(("1Home", false, 1f)), $"{View}");
    }

    static void Upset(Random random, ServedPlayer player)
    {
        switch (random.Next(20))
        {
            // Keys get eight chances in twenty. Escape and Enter stand twice in the list, so each
            // makes up two strikes in seven.
            case < 8:
                Strike(random.GetItems(Keys, 1));
                break;
            case 8:
                Drag(new Vector2(random.Next(1280), random.Next(720)));
                break;
            // In the dark this case does not match, and a 9 lands in the case below 15: the server
            // speaks, and nobody dies.
            case 9 when !BlackImageController.IsDark:
                (BaseCampObject.localCampObject as NetTankBody)?.SerApplyDead(random.Next(2) == 0 ? DeadType.DamageDead : DeadType.DrownDead);
                break;
            case 10 or 11:
                foreach (var enemy in GameOverDetector.Instance?.Enemies.ToArray() ?? [])
                    enemy.SerApplyDead(DeadType.DamageDead);
                break;
            case < 15:
                try
                {
                    player.Hear(random.Next(3) == 0 ? Msg.PLAYER_FINISH_LEVEL : Msg.PLAYER_PLAY_LEVEL, random.GetItems(Words, 1)[0]);
                }
                catch (InvalidDataException)
                {
                    // the connection logs it
                }
                break;
            case 15:
                player.LoseLine();
                break;
            case 16:
                player.LogIn();
                break;
            case 17:
                Application.Current.HasFocus = !Application.Current.HasFocus;
                break;
            case 18:
                Screen.IsWhole = !Screen.IsWhole;
                break;
            default:
                AlertView.ShowAlertView("The server has news!", null);
                break;
        }
    }
}
