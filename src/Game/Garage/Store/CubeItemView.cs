using Game.Net;
using Game.Presentation.Views;

namespace Game.Garage.Store;

/// <summary>Cubes, and what one gets for them.</summary>
[TabOf(typeof(StoreView), 2)]
sealed class CubeItemView() : StoreSubView(S.cube, S.cube, S.cube);
