namespace Game.Battle.Lessons;

/// <summary>A lesson: its children are the <see cref="TeachStep"/>s, and come one after the other.</summary>
public sealed class TeachStepRoot : VComponent
{
    /// <summary>Names the steps by what they are for, so that the log tells how far the player is.</summary>
    public void UpdateNameAndSet()
    {
        for (var i = 0; i < Object.Children.Count; i++)
            Object.Children[i].Name = $"{i}{NameOf(Object.Children[i].Get<TeachStep>())}";
    }

    protected override void OnCreate()
    {
        UpdateNameAndSet();
        for (var i = 1; i < Object.Children.Count; i++)
        {
            Object.Children[i - 1].Get<TeachStep>().nextTeachStep = Object.Children[i];
            Object.Children[i].SetActive(false); // with the enemies below it
        }
    }

    protected override void OnStart()
    {
        for (var i = 1; i < Object.Children.Count; i++)
            Object.Children[i].Get<TeachStep>().introText?.Get<VController>().PlayImmediately(false);
        Run(Begin());
    }

    static string NameOf(TeachStep step) => string.Concat(
    [
        $"{step.finishWay}",
        step.canMove ? " CanMove" : step.stopMove ? " StopMove" : "",
        step.canFire ? " CanFire" : step.stopFire ? " StopFire" : "",
        step.activateFirstSkill ? " ActSkill1" : step.disableFirstSkill ? " DisSkill1" : "",
        step.activateSecondSkill ? " ActSkill2" : step.disableSecondSkill ? " DisSkill2" : "",
        step.introText != null ? " IntroText" : "",
    ]);

    IEnumerator<Wait> Begin()
    {
        yield return Wait.Frame;
        Object.Children[0].Get<TeachStep>().DoAction();
    }
}
