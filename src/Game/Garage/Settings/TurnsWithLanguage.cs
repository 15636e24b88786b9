namespace Game.Garage.Settings;

/// <summary>For words that do not follow the player's language by themselves.</summary>
sealed class TurnsWithLanguage : VComponent
{
    public required Action Turned { get; init; }

    protected override void OnEnable() => Localization.onLanguageChanged += Turn;

    protected override void OnDisable() => Localization.onLanguageChanged -= Turn;

    void Turn(string language) => Turned();
}
