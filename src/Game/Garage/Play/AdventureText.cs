namespace Game.Garage.Play;

/// <summary>Says on its label what the levels bring next. When all are won, there are still hidden cubes.</summary>
sealed class AdventureText : VComponent
{
    protected override void OnEnable()
    {
        var (found, all) = Campaign.Cubes;
        Object.Get<Label>().Text = Localization.Get(Campaign.Next == null ? "adventure_won" : "adventure_words", found, all);
    }
}
