/*
 * Switches a batch of offers on or off together; what is not for sale stays hidden.
 */
namespace Game.Garage.Store;

/// <summary>Offers that come and go together.</summary>
sealed class StoreRotateGroup
{
    public List<StoreItem> items { get; init; } = [];

    public void SetAllRotateItemsActive(bool active)
    {
        foreach (var item in items)
            item.Object.SetActive(active && item.IsForSale);
    }
}
