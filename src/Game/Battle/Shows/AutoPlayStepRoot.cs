namespace Game.Battle.Shows;

/// <summary>A show: its children are the <see cref="AutoPlayStep"/>s, and come one after the other.</summary>
public sealed class AutoPlayStepRoot : VComponent
{
    protected override void OnCreate()
    {
        for (var i = 0; i < Object.Children.Count; i++)
        {
            Object.Children[i].SetActive(false);
            if (i > 0)
                Object.Children[i - 1].Get<AutoPlayStep>().LeadTo(Object.Children[i]);
        }
    }

    protected override void OnStart()
    {
        Object.Children[0].SetActive(true);
        Object.Children[0].Get<AutoPlayStep>().DoAction();
    }
}
