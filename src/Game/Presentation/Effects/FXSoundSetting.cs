namespace Game.Presentation.Effects;

/// <param name="playLine">Seconds from the start at which the sound is heard, in their order.</param>
public sealed record FXSoundSetting(params float[] playLine);
