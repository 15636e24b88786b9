using Game.Net;
using Game.Presentation.Views;

namespace Game.Garage.Store;

/// <summary>Coins for diamonds, and what coins buy when all tanks for them are there.</summary>
[TabOf(typeof(StoreView), 1)]
sealed class CoinItemView() : StoreSubView(S.coin, S.coin, S.coin, "for_coins");
