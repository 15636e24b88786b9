namespace Game.Data.Workshop;

/// <summary>All that is wrong with a built map, as the game server tells it too. <see cref="CMapCommon.GetCheckProblemsContentString"/> puts it into words.</summary>
public sealed record CheckMapResult
{
    public CMapGameMode mode { get; init; }

    /// <summary>In the order in which they were found.</summary>
    public List<CMapCheckErr> errs { get; init; } = [];

    /// <summary>Numbers of things that such a map can't have, or that its maker has not bought.</summary>
    public List<int> notSupportObjs { get; init; } = [];
    public List<int> aboveLimitObjs { get; init; } = [];
    public int tankCount { get; init; }

    /// <summary>The words on a billboard that are at fault. Only the game server looks at them.</summary>
    public string illegalContent { get; init; } = "";

    public static CheckMapResult Of(CMapGameMode mode, int tankCount, IReadOnlyList<MapFault> faults)
    {
        return new()
        {
            mode = mode,
            errs = [.. faults.Select(static fault => fault.Error)],
            notSupportObjs = ThingsWith(CMapCheckErr.OBJECT_NOT_SUPPORT, CMapCheckErr.OBJECT_NEED_STORE_UNLOCK),
            aboveLimitObjs = ThingsWith(CMapCheckErr.OBJECT_ABOVE_LIMIT),
            tankCount = tankCount,
        };

        List<int> ThingsWith(params CMapCheckErr[] errors) => [.. faults.Where(fault => errors.Contains(fault.Error)).Select(static fault => fault.Thing)];
    }
}
