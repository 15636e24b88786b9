using Game.Net;
using Game.Presentation.Views;

namespace Game.Garage.Store;

/// <summary>The tanks of the masters, which take diamonds, and below them what there is for points.</summary>
[TabOf(typeof(StoreView), 3)]
sealed class DiamondItemView() : StoreSubView("diamonds_and_points", S.diamond, S.diamond, S.point);
