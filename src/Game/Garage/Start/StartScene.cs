/*
 * Builds the opening scene: a small battlefield with three tanks, and over it a canvas with the
 * name, the login keys and a status line. Build first settles whether there is a server and
 * whether it is a friend's, then puts in the keys that fit. StartSceneController receives both key
 * rows and the status text.
 */
using Game.Account;
using Game.Account.Channels;
using Game.Account.Diagnostics;
using Game.Battlefield.Scenery;
using Game.Combat.Paints;
using Game.Tanks.E1;
using Game.Tanks.E5;
using Game.Tanks.Kit;
using Game.Tanks.T1;

namespace Game.Garage.Start;

/// <summary>What one sees first: three tanks on their table, and the key that starts the game.</summary>
[Resource("0Start")]
sealed class StartScene : Template
{
    /// <summary>
    /// Ten rows of 19 characters. The closing quotes set the left edge: moved further left, they
    /// would put spaces before every row.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        2222211.....1122222
        2TP2T1.P.T...1T2PT2
        22T11....n....112P2
        2211...*...P...*112
        1P.......n.......T1
        ..sb.............b.
        1.T...........*.b.1
        ....:::::::::......
        ...::::::::::::*...
        ..:::::::::::::....
        """);

    /// <summary>
    /// A copy, so Call itself, which the play key also uses, stays as it is.
    /// </summary>
    static readonly TextStyle Name = TextStyles.Call with { Size = 104, Outline = 0.09f };

    protected override SceneObject Build(string name)
    {
        // Declared before it is made, because the rows need its click handler and it needs the
        // rows. The lambda reads the variable only when clicked, after it has been set.
        StartSceneController controller = null!;
        var (already, login, status) = (StartKeys.Already(() => controller.OnOtherButtonClick()), StartKeys.Login(), new UILocalize { Key = "Con_Connecting" });
        controller = new() { alreadyButtonsRoot = already, loginButtonsRoot = login, infoLocalize = status };
        var isVisitor = FriendServer.Current != null;
        // One filled address, server or gate, is enough. Without either, and with no friend's
        // server, the Alone key is added and the status line is inactive.
        var hasServer = isVisitor || BuildSettings.Current is not { server: "", gate: "" };
        return new(name)
        {
            controller,
            new ChannelControllerCreator(),
            new Lasting("System/ClientNetwork"),
            Map.Build(),
            new("camera", at: new(0, 3.3f, -16.2f), turn: new(12.5f, 0, 0)) { new Camera { FieldOfView = 33, LeastAspect = 16 / 9f, Miniature = 0.25f } },
            Tank<E1Model>(new(0, 0, -7.1f), 204, TeamColors.Enemy),
            Tank<T1Model>(new(-3.1f, 0, -6.6f), 158, TeamColors.Own),
            Tank<E5Model>(new(3.1f, 0, -6.4f), 218, Color.Hex(0xF2B632)),
            new UiObject("canvas")
            {
                new Canvas(),
                new("name", Anchor.Top, at: new(0, -34), size: new(1100, 130)) { new Label("CLATTERFIELD", Name) { IsSolid = true }, new LogoOption { activate = true } },
                already,
                login,
                hasServer ? [] : [StartKeys.Alone()],
                isVisitor ? [WayHome.Build(already, login)] : [],
                new("version", Anchor.BottomLeft, at: new(18, 12), size: new(200, 20)) { new Label(Application.Version, TextStyles.Caption) { Size = 14 } },
                new("status", Anchor.BottomRight, at: new(-18, 12), size: new(500, 20), active: hasServer)
                {
                    new Label("", TextStyles.Caption) { Size = 14 },
                    status,
                },
                UserAgreementDialog.Build(),
            },
        };
    }

    /// <summary>
    /// Turns the tank about the vertical axis only. The colour is free: two tanks wear team
    /// colours, the third its own.
    /// </summary>
    static SceneObject Tank<T>(Vector3 at, float yaw, Color team) where T : TankModel, new() =>
        new("tank", at, turn: new(0, yaw, 0)) { Model.Of<T>().Stand(team) };
}
