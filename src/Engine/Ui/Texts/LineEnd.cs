namespace Engine.Ui.Texts;

/// <summary>How well a line ends at a place, the worst first.</summary>
enum LineEnd
{
    Never,

    /// <summary>Within a word, as it may in Chinese and Japanese.</summary>
    Torn,

    /// <summary>Behind a word.</summary>
    Word,

    /// <summary>Where one would stop for breath.</summary>
    Pause,
}
