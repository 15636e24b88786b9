/*
 * Picks an action by walking the list until the weights so far reach a random share of their sum.
 */
namespace Game.Framework.Containers;

/// <summary>Does one of several things, by chance: each as often as its weight says.</summary>
public sealed class RandomActionFactory<T>
{
    const int Steps = 10000;

    readonly List<(float Weight, Action<T> Action)> rActionList = [];

    public float sum { get; private set; }

    public void AddAction(float weight, Action<T> action)
    {
        rActionList.Add((weight, action));
        sum += weight;
    }

    public void DoRandomAction(T t)
    {
        // With weights 1 and 3, a draw of 5000 gives threshold 2, which the second action reaches
        // at 4.
        var (threshold, total) = (sum * STool.RandomInt(0, Steps) / Steps, 0f);
        foreach (var (weight, action) in rActionList)
            if ((total += weight) >= threshold)
            {
                action(t);
                return;
            }
    }

    public void Clear()
    {
        rActionList.Clear();
        // An old sum could put the threshold beyond all new weights, and nothing would run.
        sum = 0;
    }
}
