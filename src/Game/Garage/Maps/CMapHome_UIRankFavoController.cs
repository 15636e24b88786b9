using Game.Garage.Play;
using Game.Presentation.Views;

namespace Game.Garage.Maps;

/// <summary>Maps that others have built.</summary>
[TabOf(typeof(WorkshopView), 2)]
sealed class CMapHome_UIRankFavoController() : ScreenView("workshop_play", "target")
{
    public override UiObject[] Build() => [new("run", Anchor.Bottom, at: new(0, 16), size: new(398, 66)) { new Row(), CMapSABattleButton.Build(new(398, 66)) }];
}
