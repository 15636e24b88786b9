using System.Runtime.InteropServices;

namespace Clatterfield;

/// <summary>Hears that the program is to end: by Ctrl+C or Ctrl+Break, because somebody closes its terminal, or because the machine shuts down.</summary>
sealed class EndSignals : IDisposable
{
    readonly Func<bool> end;
    readonly PosixSignalRegistration[] signals;
    volatile bool isEnding;

    /// <param name="end">Begins to close all that is open. It answers whether the program then ends by itself; if not, the system ends it at once.</param>
    public EndSignals(Func<bool> end)
    {
        this.end = end;
        signals = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGQUIT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }
            .Select(signal => PosixSignalRegistration.Create(signal, Hear))];
    }

    public void Dispose()
    {
        if (!isEnding) // or Windows could let it wait here for the answer that waits for the end
            Array.ForEach(signals, static signal => signal.Dispose());
    }

    void Hear(PosixSignalContext signal)
    {
        isEnding = true;
        signal.Cancel = end();
        if (signal.Cancel && OperatingSystem.IsWindows() && signal.Signal is PosixSignal.SIGTERM or PosixSignal.SIGHUP)
            Thread.Sleep(Timeout.Infinite); // Windows ends the program as soon as this returns, and it has not closed all yet
    }
}
