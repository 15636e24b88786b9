/*
 * Declares small screens and garage tabs that are found by their attributes, for NewScreensTests
 * to open, switch and leave.
 */
using Game.Garage;
using Game.Presentation.Views;

namespace Tests.Garage;

/// <summary>Screens that only the tests have. Nobody names them to the home screen.</summary>
static class NewScreens
{
    [HomeScreen(key: 90)]
    internal sealed class Stall() : ScreenView("ok", "shop")
    {
        public override UiObject[] Build() => [new("goods", size: new(200, 80)) { new Button { Key = "yes" } }];
    }

    /// <summary>
    /// It has no tabs, so home must offer no key to it, although it carries the same attribute as
    /// Stall.
    /// </summary>
    [HomeScreen(key: 91)]
    internal sealed class Unfinished() : TabbedView("no", "shop")
    {
    }

    [TabOf(typeof(GarageView), 90)]
    internal sealed class Brushes() : ScreenView("yes", "pencil")
    {
        public override UiObject[] Build() => [new("brush", size: new(200, 80)) { new Button { Key = "yes" } }];

        /// <summary>
        /// Writes each showing and hiding to the journal, from which a test reads their order.
        /// </summary>
        public override void PresentView(bool present)
        {
            base.PresentView(present);
            Probe.Write(present ? "brushes" : "no brushes");
        }
    }

    [TabOf(typeof(GarageView), 91)]
    internal sealed class Horns() : ScreenView("no", "sound")
    {
        public override UiObject[] Build() => [new("horn", size: new(200, 80)) { new Button { Key = "no" } }];
    }
}
