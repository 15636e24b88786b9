/*
 * Opens the training scene on a click; SelectGameView uses the same name to check that the scene
 * exists and to picture it.
 */
using Game.Battle.Peers;
using Game.Data.Scenes;

namespace Game.Garage.Play;

/// <summary>Leads to the training ground.</summary>
sealed class GoToTrainningScene : VButton
{
    public const string Place = "Game_SA_Training";

    public override void OnClick() => TankBaseSceneController.GoToStandAloneScene(Place);
}
