/*
 * Ties the shared opening steps of the base class to the request and the callback for normal
 * boxes, listening only while enabled.
 */
using Game.Data.Store;

namespace Game.Garage.Boxes;

/// <summary>Opens plain boxes.</summary>
public sealed class NormalGiftBoxController : BaseGiftBoxController
{
    public override void RequestOpenAGiftBox()
    {
        // Without a store module nothing is sent, yet the base steps still run.
        NetStoreModule.Singleton?.RequestOpenANormalGiftBox();
        base.RequestOpenAGiftBox();
    }

    protected override void OnEnable()
    {
        NetStoreModule.onReceiveNoramlGiftBoxCB += OnGetAGift;
        base.OnEnable();
    }

    protected override void OnDisable()
    {
        NetStoreModule.onReceiveNoramlGiftBoxCB -= OnGetAGift;
        base.OnDisable();
    }
}
