/*
 * Tests that QualityChoice, placed in a battle, lowers the quality level to suit the screen's
 * refresh rate and stores it, unless a choice was stored before. Prepare sets rate, wish and level
 * before it places the component, and the tests then let the seconds pass.
 */
using Game.Battle.Screens;
using Game.Presentation;

namespace Tests.Battle;

public sealed class QualityChoiceTests
{
    /// <summary>A test shows 50 pictures a second.</summary>
    [GameTest, TestCase(50, 2, 2), TestCase(60, 2, 1), TestCase(100, 2, 0), TestCase(50, 0, 0)]
    public void The_first_battle_chooses_what_the_device_can_show_and_nothing_better_than_it_has(int screenRate, int before, int level)
    {
        Prepare(screenRate, before);
        Frames(4 * Second);
        // Nothing may change before the measuring ends, between four and six seconds. From level
        // 2, 60 Hz then leads to 1 and 100 Hz to 0.
        Assert.That((QualityController.CurrentLevel, LocalDBCtrl.GetAutoSetQuality()), Is.EqualTo((before, false)));
        Frames(2 * Second);
        Assert.That((QualityController.CurrentLevel, LocalDBCtrl.GetQualityLevel(), LocalDBCtrl.GetAutoSetQuality()), Is.EqualTo((level, level, true)));
    }

    [GameTest]
    public void Who_has_chosen_himself_is_left_alone()
    {
        LocalDBCtrl.SetAutoSetQuality();
        Prepare(screenRate: 100, before: 2);
        Frames(6 * Second);
        Assert.That(QualityController.CurrentLevel, Is.EqualTo(2));
    }

    static void Prepare(int screenRate, int before)
    {
        Screen.RefreshRate = screenRate;
        QualityChoice.IsWanted = true;
        QualityController.SetBaseSystemQuality(before);
        Place(new("battle") { new QualityChoice() });
    }
}
