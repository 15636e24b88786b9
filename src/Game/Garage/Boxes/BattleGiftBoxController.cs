/*
 * Asks the store module for a battle box and, while enabled, passes its answers to the base class,
 * which shows them.
 */
using Game.Data.Store;

namespace Game.Garage.Boxes;

/// <summary>Opens battle boxes.</summary>
public sealed class BattleGiftBoxController : BaseGiftBoxController
{
    public override void RequestOpenAGiftBox()
    {
        NetStoreModule.Singleton?.RequestOpenABattleGiftBox();
        base.RequestOpenAGiftBox();
    }

    protected override void OnEnable()
    {
        NetStoreModule.onReceiveBattleGiftBoxCB += OnGetAGift;
        base.OnEnable();
    }

    protected override void OnDisable()
    {
        // The event is static: without this it would go on calling a disabled box.
        NetStoreModule.onReceiveBattleGiftBoxCB -= OnGetAGift;
        base.OnDisable();
    }
}
