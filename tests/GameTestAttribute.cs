/*
 * Runs each marked test on a new thread, inside an Application that is made for it and disposed
 * after it. Wrap puts OwnThread around NUnit's command; Execute starts the thread, waits for it
 * and hands its failure back to the runner's thread. Log listeners fill Errors during the run, and
 * the list must be empty at the end.
 */
using System.Runtime.ExceptionServices;
using NUnit.Framework.Interfaces;
using NUnit.Framework.Internal;
using NUnit.Framework.Internal.Commands;

[assembly: Parallelizable(ParallelScope.All)]
[assembly: FixtureLifeCycle(LifeCycle.InstancePerTestCase)]

namespace Tests;

/// <summary>A test on a thread of its own, and so with an application and statics of its own. Its luck is the same each time.
/// An error or a warning in the log fails it, unless it empties <see cref="Errors"/>.</summary>
public sealed class GameTestAttribute : TestAttribute, IWrapTestMethod
{
    /// <summary>
    /// Made on first use in each thread, since an initializer of a ThreadStatic field would run for
    /// one thread alone.
    /// </summary>
    [field: ThreadStatic] public static List<string> Errors => field ??= [];

    public TestCommand Wrap(TestCommand command) => new OwnThread(command);

    sealed class OwnThread(TestCommand inner) : DelegatingTestCommand(inner)
    {
        public override TestResult Execute(TestExecutionContext context)
        {
            ExceptionDispatchInfo? failure = null;
            var thread = new Thread(() =>
            {
                try
                {
                    // A fixed seed, so that what is drawn comes out alike in each run.
                    Chance.Source = new Random(7).NextDouble;
                    Log.Written += line =>
                    {
                        if (line.Kind != LogKind.Info)
                            Errors.Add(line.Text);
                    };
                    DLoger.onLog += (level, text) =>
                    {
                        if (level == LogLevel.Error)
                            Errors.Add(text);
                    };
                    // The folder gets a fresh name, so tests that run side by side do not share
                    // files.
                    using (new Application(typeof(Game.Battle.Proving.ProvingGround).Assembly, typeof(GameTestAttribute).Assembly)
                    {
                        IsQuiet = true,
                        Folder = Path.Combine(Folders.Data, Guid.NewGuid().ToString("N")),
                    })
                        innerCommand.Execute(context);
                    // Comes after the Application is disposed, so errors logged while it shuts
                    // down count as well.
                    Assert.That(Errors, Is.Empty, "errors in the log");
                }
                catch (Exception error)
                {
                    // An exception that left the thread would end the whole test process. It is
                    // kept and thrown again after Join, with its stack trace.
                    failure = ExceptionDispatchInfo.Capture(error);
                }
            });
            thread.Start();
            thread.Join();
            failure?.Throw();
            return context.CurrentResult;
        }
    }
}
