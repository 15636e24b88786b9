/*
 * Checks that a click on a currency in the home scene opens its tip and that a click elsewhere
 * closes it.
 */
using Game.Social.Tips;
using Tests.Ui;

namespace Tests.Garage;

public class TipTests
{
    [GameTest]
    public void A_click_on_a_currency_tells_what_it_is_for_and_the_next_sends_that_away()
    {
        Localization.language = "English";
        Scene.Load("Gallery/Home/HomeTank");
        Frames(60);
        var pill = (UiObject)Scene.Active.FindNamed("cube")!;
        UiPlay.Click(pill.Get<Button>());
        Frames(20);
        var tip = TipView.instance!;
        Assert.That((tip.IsActive, tip.contentText.Text), Is.EqualTo((true, Localization.Get("tip_cube"))));
        // Y grows upwards here, so the smaller value is the lower place.
        Assert.That(UiPlay.CentreOf(tip.descRoot).Y, Is.LessThan(UiPlay.CentreOf(pill).Y), "below it");
        UiPlay.Drag(new Vector2(300, 300));
        Frames(20);
        Assert.That(tip.IsActive, Is.False);
    }
}
