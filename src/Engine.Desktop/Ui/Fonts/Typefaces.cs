using System.Collections.Frozen;
using SkiaSharp;

namespace Engine.Desktop.Ui.Fonts;

/// <summary>Finds a font for each character: the best that this machine has for the language.</summary>
sealed class Typefaces
{
    /// <summary>By family and language, best first: those of Linux, Windows and macOS. Paths differ between machines, names do not.</summary>
    static readonly FrozenDictionary<string, string[]> Families = new Dictionary<string, string[]>
    {
        ["en"] = ["Noto Sans CJK SC", "Segoe UI", "Helvetica Neue", "Noto Sans", "DejaVu Sans"],
        ["vi"] = ["Noto Sans CJK SC", "Segoe UI", "Helvetica Neue", "Noto Sans", "DejaVu Sans"],
        ["zh-Hans"] = ["Noto Sans CJK SC", "Source Han Sans SC", "Microsoft YaHei", "PingFang SC", "Hiragino Sans GB", "WenQuanYi Micro Hei"],
        ["zh-Hant"] = ["Noto Sans CJK TC", "Source Han Sans TC", "Microsoft JhengHei", "PingFang TC", "WenQuanYi Micro Hei"],
        ["ja"] = ["Noto Sans CJK JP", "Source Han Sans", "Yu Gothic", "Meiryo", "Hiragino Sans", "WenQuanYi Micro Hei"],
        ["ko"] = ["Noto Sans CJK KR", "Source Han Sans K", "Malgun Gothic", "Apple SD Gothic Neo", "WenQuanYi Micro Hei"],
    }.ToFrozenDictionary();

    /// <summary>Each language's name in itself, as a sample of what it needs.</summary>
    static readonly (string Language, string Name)[] Samples =
        [("en", "English"), ("zh-Hans", "简体中文"), ("zh-Hant", "繁體中文"), ("ja", "日本語ひらがなカタカナ"), ("ko", "한국어"), ("vi", "Tiếng Việt")];

    readonly List<SKTypeface> faces = [];
    readonly Dictionary<int, SKTypeface> faceOf = [];
    readonly string language;

    /// <exception cref="WindowException">There is none at all.</exception>
    public Typefaces(string language)
    {
        this.language = language;
        foreach (var family in Families.GetValueOrDefault(language, Families["en"]))
            if (SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold) is { } face && face.FamilyName == family) // some machines answer with another one
                faces.Add(face);
        if (Find('A') == null)
            throw new WindowException("This machine has no fonts. Install some, such as Noto Sans CJK.");
    }

    /// <summary>Lets the system look for its fonts, which takes a while, before anybody needs one.</summary>
    public static Task LookAhead() => Task.Run(static () => new Typefaces("en"));

    /// <summary>The languages that this machine has no letters for. Their texts would be blank.</summary>
    public static IEnumerable<string> Unreadable =>
        from sample in Samples
        let faces = new Typefaces(sample.Language)
        where sample.Name.EnumerateRunes().Any(character => faces.Find(character.Value) == null)
        select sample.Language;

    /// <summary>The font to write a character with; one that has it, if there is any.</summary>
    public SKTypeface For(int character)
    {
        if (!faceOf.TryGetValue(character, out var face))
            faceOf[character] = face = Find(character) ?? faces[0];
        return face;
    }

    SKTypeface? Find(int character)
    {
        foreach (var face in faces)
            if (Has(face, character))
                return face;
        if (SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, [language], character) is not { } found || !Has(found, character))
            return null;
        faces.Add(found);
        return found;
    }

    static bool Has(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.GetGlyph(character) != 0;
    }
}
