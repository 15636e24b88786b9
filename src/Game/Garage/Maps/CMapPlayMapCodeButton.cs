using Game.Presentation.Views;
using Game.Workshop.Talk;

namespace Game.Garage.Maps;

/// <summary>Leads into a map whose code the player knows. Who looks after all maps also writes his orders here: they have spaces.</summary>
sealed class CMapPlayMapCodeButton : VButton
{
    public static UiObject Build(Vector2 size) => new("map code", size: size)
    {
        new CMapPlayMapCodeButton { Tone = Tone.Blue }, WideKey.Write(size, new("pencil"), "map_code", new() { Key = "map_code_words" }),
    };

    public override void OnClick() => AskFor("");

    /// <param name="code">What stands there already.</param>
    static void AskFor(string code) => TextModifyView.ShowView(code, static (isDone, text) =>
    {
        if (isDone)
            Send(text.Trim());
    }, "", Localization.Get("please_enter_map_code"));

    static void Send(string text)
    {
        if (text.Length == 0)
            return;
        if (!text.Contains(' '))
            NetCMapModule.Singleton?.RequestPlayByMapCode(text, () => AskFor(text));
        else if (CMapCommon.HasSuperManagerPermission(PlayerData.Singleton))
            NetCMapModule.Singleton?.RequestSuperManangerCMD(text);
        else
            AlertView.ShowAlertViewByLocalizeKey("map_code_no_spaces", null);
    }
}
