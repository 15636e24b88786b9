namespace Game.Workshop.Bridge;

/// <summary>Shows the boards of a bridge: they shoot out zigzag, one after another, or fold up again. What one drives on does not move with them.</summary>
sealed class FoldingRule : VComponent
{
    /// <summary>Seconds that a board takes, and those until the next one follows.</summary>
    const float Swing = 0.3f, Pause = 0.06f;

    /// <summary>Degrees at which folded boards stand.</summary>
    const float Folded = 88;

    float time;
    int first, count, isFlat;
    Action? folded;

    /// <summary>Each hangs at the end of the one before.</summary>
    public required IReadOnlyList<SceneObject> Boards { get; init; }

    public bool IsOpen { get; private set; }

    float Duration => Swing + (count - 1) * Pause;

    /// <summary>Shows some of the boards, at once.</summary>
    public void Show(int first, int count, bool isOpen)
    {
        (this.first, this.count, IsOpen, folded) = (first, count, isOpen, null);
        for (var i = 0; i < Boards.Count; i++)
            Boards[i].SetActive(i >= first && i < first + count);
        time = isOpen ? Duration : 0;
        isFlat = isOpen ? count : 0;
        Arrange();
    }

    public void Unfold() => IsOpen = true;

    /// <param name="done">Called when they are all on one stack.</param>
    public void FoldUp(Action done) => (IsOpen, folded) = (false, done);

    protected override void OnUpdate()
    {
        if (time == (IsOpen ? Duration : 0))
            return;
        time = Math.Clamp(time + (IsOpen ? Time.Delta : -Time.Delta), 0, Duration);
        Arrange();
        if (time > 0 || IsOpen)
            return;
        var done = folded;
        folded = null;
        done?.Invoke();
    }

    void Arrange()
    {
        var (hinge, flat) = (new Vector3(first * RuleModel.Length, 0, 0), 0);
        for (var i = 0; i < count; i++)
        {
            var part = Math.Clamp((time - i * Pause) / Swing, 0, 1);
            flat += part > 0.6f ? 1 : 0;
            var turn = Space.Turn(0, 0, (1 - Ease.Spring(part)) * (i % 2 == 0 ? Folded : -Folded));
            (Boards[first + i].LocalPosition, Boards[first + i].LocalRotation) = (hinge, turn);
            hinge += Vector3.Transform(new(RuleModel.Length, 0, 0), turn);
        }
        if (flat != isFlat)
            BridgeSounds.Board.PlayAt(Object.PointToWorld(hinge));
        isFlat = flat;
    }
}
