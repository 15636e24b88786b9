/*
 * Shows the login panel over a backdrop, with three buttons that call a LoginController.
 */
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>The panel of <see cref="LoginController"/>: <c>clatterfield play Gallery/Login</c>.</summary>
[Resource("Gallery/Login")]
sealed class LoginPanel : Template
{
    protected override SceneObject Build(string name)
    {
        // Panel and controller need each other: the controller takes the text field made within
        // the panel, and the buttons call the controller. The lambdas capture the variable and not
        // its value, so null will do until the panel exists.
        LoginController controller = null!;
        var panel = new UiObject("panel", size: new(420, 350))
        {
            new Panel { Title = "Game server" },
            new Column { Margin = 30, Gap = 16 },
            new("room for the title", size: new(0, 20)),
            new("name", size: new(340, 48)) { new TextField { Placeholder = "Nickname" }.As(out var field) },
            Key("Log in as a guest", () => controller.OnGuestLoginButtonClick()),
            Key("Change the nickname", () => controller.OnChangeNickNameButtonClick()),
            Key("Test", () => controller.OnTestButtonClick()),
        };
        // From here on the buttons reach a real controller; this has to happen before anybody can
        // click.
        controller = panel.Add(new LoginController { nickNameInputField = field });
        return new(name)
        {
            new BaseSceneController(),
            new Lasting("System/ClientNetwork"),
            new UiObject("canvas") { new Canvas(), new("ground", Anchor.Fill) { new Backdrop() }, panel },
        };
    }

    static UiObject Key(string text, Action clicked) => new(text, size: new(340, 52)) { new Button { Text = text, Clicked = clicked } };
}
