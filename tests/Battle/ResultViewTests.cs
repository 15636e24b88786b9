using Game.Battle.Results;

namespace Tests.Battle;

public sealed class ResultViewTests
{
    static PVPResultViewController View => PVPResultViewController.instance!;

    static UnetSimplePVPReport Line(int id, int team, int result = -1) => new(id, $"P{id}", result, (int)TankType.E2, 0, team, 10 - id, id == 1, 3, 2, 50, 20, 7);

    /// <summary>Who stands in each line; a dot where nobody does.</summary>
    static string Lines => string.Join(' ', View.cells.Select(static cell => cell.Object.IsSwitchedOn ? cell.nickName.Text : "."));

    static void Show(GamePlayModeType mode, params UnetSimplePVPReport[] lines)
    {
        Place(new UiObject("canvas") { new Canvas(), PVPResultViewController.Build(), GameBonusViewController.Build() });
        View.Init(mode, 4, 9, lines);
        View.PresentView(true);
        Frames(3 * 50);
    }

    [GameTest]
    [TestCase(GamePlayModeType.TeamFight, "P1 P4 . P2 P3 P5", true)]
    [TestCase(GamePlayModeType.ChaosFight, "P1 P2 P3 P4 P5 .", false)]
    public void All_players_have_their_lines(GamePlayModeType mode, string lines, bool hasTeams)
    {
        Show(mode, Line(1, 1), Line(2, 2), Line(3, 2), Line(4, 1), Line(5, 2));
        Assert.That((Lines, View.abTeamTextView.Object.IsActive, View.teamBScoreTxt.Text), Is.EqualTo((lines, hasTeams, hasTeams ? "9" : "")));
        Assert.That((View.cells[0].kdText.Text, View.cells[0].mvpSymbol.IsActive, View.cells[3].mvpSymbol.IsActive), Is.EqualTo(("KD 3/2", true, false)));
    }

    [GameTest]
    [TestCase(1, "Victory"), TestCase(0, "Draw"), TestCase(-1, "Defeated")]
    public void The_player_reads_how_he_has_done_and_goes_on_when_he_has_read(int result, string word)
    {
        Show(GamePlayModeType.ChaosFight, Line(3, 0), Line(0, 0, result));
        Assert.That((View.winFailedText.Text, View.playerNameText.Text, View.cells[1].isLocalPlayer), Is.EqualTo((Localization.Get(word), "P0", true)));
        Assert.That((View.continueButton.Object.IsActive, GameBonusViewController.instance!.coinsText.Text), Is.EqualTo((false, "50")));
        Frames(60);
        Assert.That(View.continueButton.Object.IsActive);
    }
}
