/*
 * Sends web requests to a TestServer on the loopback, or to addresses that lead nowhere, and
 * checks what comes back. The server answers with fixed bytes and keeps the request in Heard. A
 * request gives a task, and the tests run frames until it is complete, then look at the text,
 * bytes, status or error of the answer.
 */
using System.Diagnostics;
using System.Text;

namespace Tests.Web;

public class WebRequestTests
{
    /// <summary>
    /// Without a Content-Length the body ends where the server closes the connection, so a test can
    /// append any bytes.
    /// </summary>
    const string Good = "HTTP/1.1 200 OK\r\nConnection: close\r\n\r\n";

    /// <summary>Lets the game go on until the answer is there.</summary>
    static WebAnswer Await(Task<WebAnswer> answer)
    {
        for (var patience = Stopwatch.StartNew(); !answer.IsCompleted && patience.Elapsed.TotalSeconds < 20; Thread.Sleep(1))
            Frames();
        return answer.Result;
    }

    [GameTest]
    public void The_answer_comes_home_to_routines_and_to_await()
    {
        // The body is a UTF-8 byte order mark of 3 bytes and two characters of 3 bytes each. Bytes
        // keeps all 9, while Text comes without the mark.
        using var server = new TestServer([.. Encoding.ASCII.GetBytes(Good), 0xEF, 0xBB, 0xBF, .. "坦克"u8]);
        var (probe, home, heard) = (new Probe(), Environment.CurrentManagedThreadId, new List<string>());
        Place(new("thing") { probe });
        probe.Run(Ask());
        // Runs at once up to its await; the rest needs the frames below. If an assertion in it
        // fails, heard stays one short.
        _ = AskToo();
        for (var patience = Stopwatch.StartNew(); heard.Count < 2 && patience.Elapsed.TotalSeconds < 20; Thread.Sleep(1))
            Frames();
        Assert.That(heard, Is.EqualTo(new[] { "坦克", "坦克" }));

        IEnumerator<Wait> Ask()
        {
            var answer = new WebRequest(server.Address).Get();
            yield return Wait.For(answer);
            heard.Add(answer.Result.Text);
        }

        async Task AskToo()
        {
            var answer = await new WebRequest(server.Address).Get();
            Assert.That(Environment.CurrentManagedThreadId, Is.EqualTo(home));
            Assert.That(answer.Bytes, Has.Length.EqualTo(9));
            heard.Add(answer.Text);
        }
    }

    [GameTest]
    public void A_form_a_body_and_headers_are_sent()
    {
        using var server = new TestServer(Good);
        Await(new WebRequest(server.Address + "a?b=c") { Form = { ["z"] = "1 & 2", ["a"] = "坦" }, Headers = { ["X-Tank"] = "E1" } }.Post());
        // Fields go out in the order in which they were added, with a space as + and the rest as
        // escaped UTF-8.
        Assert.That(server.Heard, Does.StartWith("POST /a?b=c ").And.Contain("X-Tank: E1").And.EndWith("\r\n\r\nz=1+%26+2&a=%E5%9D%A6"));
        Await(new WebRequest(server.Address) { Body = [1, 2, 0], Headers = { ["Content-Type"] = "image/png" } }.Post());
        // The server reads Latin-1, one character for each byte, so even a binary body can be
        // compared as text.
        Assert.That(server.Heard, Does.Contain("Content-Type: image/png").And.EndWith("\r\n\r\n\x01\x02\0"));
    }

    /// <summary>
    /// A status counts only if the whole answer arrived: the second case says 200 but sends 9 of
    /// 100 bytes, and ends with 0.
    /// </summary>
    static readonly (string? Answer, int Status, string Error)[] Failures =
    [
        ("HTTP/1.1 404 Not Found\r\nConnection: close\r\n\r\nno such list", 404, "404 Not Found"),
        ("HTTP/1.1 200 OK\r\nContent-Length: 100\r\nConnection: close\r\n\r\ntoo short", 0, "response ended prematurely"),
        ("What?\r\n\r\n", 0, "invalid status line"),
        (null, 0, "No answer within 0.3 seconds"),
    ];

    [GameTest, TestCaseSource(nameof(Failures))]
    public void Every_failure_is_an_answer_with_an_error((string? Answer, int Status, string Error) failure)
    {
        using var server = new TestServer(failure.Answer == null ? null : Encoding.ASCII.GetBytes(failure.Answer));
        // Only the silent server gets the short timeout; the other cases must fail by their
        // answer, not by the clock.
        var answer = Await(new WebRequest(server.Address) { Timeout = failure.Answer == null ? 0.3f : 20 }.Get());
        Assert.That((answer.IsGood, answer.Status), Is.EqualTo((false, failure.Status)));
        Assert.That(answer.Error, Does.Contain(failure.Error));
    }

    [GameTest, TestCase("http://localhost:1/", "refused"), TestCase("gate", "URI"), TestCase("ftp://localhost/", "ftp"), TestCase("http://no such host/", "URI")]
    public void An_address_that_leads_nowhere_is_a_failure_too(string address, string error)
    {
        // Await reads Result, which would throw for a failed task, so even a malformed address
        // must end in an ordinary answer.
        var answer = Await(new WebRequest(address).Get());
        Assert.That(answer.Error, Does.Contain(error).IgnoreCase);
    }
}
