using Game.Combat;
using Game.Combat.Deaths;

namespace Game.Tanks.KongFuTank;

/// <summary>
/// Makes moves of what the driver of a Wooden Fighter presses. One card always glows, and a click plays it; letters choose another one. So nobody has to
/// know any, and who knows them is as fast as his fingers. All peers have it, but it only works for who drives here.
/// </summary>
public sealed class ComboTyping : Component, IEndsWithTank
{
    /// <summary>How far a thumb must push, as a share of the stick's way.</summary>
    const float Push = 0.3f;

    /// <summary>Seconds after which an order has been lost, or refused.</summary>
    const float Patience = 0.5f;

    /// <summary>What each key means, and where a thumb pushes for it.</summary>
    static readonly (Key Letter, Key Arrow, char Sign, Vector2 Way)[] Keys =
        [(Key.W, Key.Up, 'w', Vector2.UnitY), (Key.S, Key.Down, 's', -Vector2.UnitY), (Key.A, Key.Left, 'a', -Vector2.UnitX), (Key.D, Key.Right, 'd', Vector2.UnitX)];

    SceneObject? panel;
    Move? ordered;
    double orderedAt;

    public KongFuTank Tank => field ??= Object.Get<KongFuTank>();
    BaseKongFu Fighter => Tank.Fighter;

    /// <summary>The letters so far.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>Whether there are cards to play.</summary>
    public bool IsOpen => Fighter.IsBusy || Tank.EnergyMode;

    /// <summary>What has been played, and waits for the end of the move before.</summary>
    public Move? Chosen => Fighter.Next ?? (Time.Now - orderedAt < Patience && ordered != Fighter.Playing ? ordered : null);

    /// <summary>What a click plays now.</summary>
    public Move? Glowing => Best(Typed) ?? Best("");

    /// <summary>What its player reads on the key for a letter.</summary>
    public static string LabelOf(char sign) => Keyboard.LabelOf(Array.Find(Keys, key => key.Sign == sign).Letter);

    /// <summary>Degrees by which an arrow that points to the right is turned for a letter.</summary>
    public static float ArrowOf(char sign) => Array.Find(Keys, key => key.Sign == sign).Way is var way ? float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) : 0;

    /// <summary>A click, or the space bar: plays the card that glows.</summary>
    public void ConfirmCombo(Vector3 at)
    {
        if (Chosen != null || Glowing is not { } move || !Object.Get<Combo>().Use(at))
            return;
        (ordered, orderedAt, Typed) = (move, Time.Now, "");
        KongFuTankSounds.Card.PlayAt(Tank.Object.Position);
    }

    /// <summary>A thumb pushes there. Only a new direction is a letter.</summary>
    public void OnTankMoveControl(Vector2 way)
    {
        if (Math.Max(Math.Abs(way.X), Math.Abs(way.Y)) > Push)
            Type(Keys.MaxBy(key => Vector2.Dot(key.Way, way)).Sign);
    }

    protected override void OnUpdate()
    {
        if (BaseCampObject.localCampObject != Tank || !IsOpen)
        {
            Typed = "";
            return;
        }
        panel ??= Scene.Active.Add(KongFuTankComboUI.Build(this));
        if (Fighter.State == KongFuState.ComboMode && Time.Scale > 0 && !AlertView.IsShown)
            foreach (var pressed in GameKeys.Pressed)
                foreach (var (letter, arrow, sign, _) in Keys)
                    if (pressed == letter || pressed == arrow)
                        Type(sign);
    }

    protected override void OnDisable()
    {
        panel.Alive()?.Destroy();
        panel = null;
    }

    void Type(char sign)
    {
        if (Typed.EndsWith(sign))
            return;
        var longer = Typed + sign;
        Typed = Fits(longer) ? longer : $"{sign}"; // which fits none begins anew
    }

    bool Fits(string keys)
    {
        foreach (var move in Fighter.Moves)
            if (move.Keys.StartsWith(keys) && (!move.IsGolden || Tank.EnergyMode))
                return true;
        return false;
    }

    /// <summary>The golden one, if it can come; else the one whose letters are complete, or lacks the fewest. Without letters, the longest red one.</summary>
    Move? Best(string typed)
    {
        var (best, most) = (null as Move, int.MinValue);
        foreach (var move in Fighter.Moves)
            if (move.Keys.StartsWith(typed) && Fighter.Takes(move)
                && (move.IsGolden ? 100 : typed == "" ? move.Keys.Length + (move.Color == PunchColor.Red ? 50 : 0) : -move.Keys.Length) is var worth && worth > most)
                (best, most) = (move, worth);
        return best;
    }
}
