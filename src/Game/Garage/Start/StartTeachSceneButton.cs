namespace Game.Garage.Start;

/// <summary>Leads to the first lesson, whoever has had it or not.</summary>
public sealed class StartTeachSceneButton : VButton
{
    public override void OnClick() => StartSceneController.GotoTeachScene();
}
