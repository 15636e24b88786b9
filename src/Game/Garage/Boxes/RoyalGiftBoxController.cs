/*
 * Joins the base class's opening steps to the royal request and callback; OnEnable and OnDisable
 * must stay a pair, or OnGetAGift would run twice.
 */
using Game.Data.Store;

namespace Game.Garage.Boxes;

/// <summary>Opens royal boxes.</summary>
public sealed class RoyalGiftBoxController : BaseGiftBoxController
{
    public override void RequestOpenAGiftBox()
    {
        NetStoreModule.Singleton?.RequestOpenARoyalGiftBox();
        base.RequestOpenAGiftBox();
    }

    protected override void OnEnable()
    {
        NetStoreModule.onReceiveRoyalGiftBoxCB += OnGetAGift;
        base.OnEnable();
    }

    protected override void OnDisable()
    {
        NetStoreModule.onReceiveRoyalGiftBoxCB -= OnGetAGift;
        base.OnDisable();
    }
}
