using Game.Net;
using Game.Presentation.Views;

namespace Game.Garage.Store;

/// <summary>Coins for diamonds.</summary>
[TabOf(typeof(StoreView), 1)]
sealed class CoinItemView() : StoreSubView(S.coin, S.coin, S.coin);
