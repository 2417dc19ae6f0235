/*
 * Plays just enough of an SMTP server for a mail client to log in and deliver a letter, so that a
 * test can see what was said and whether it was encrypted. The constructor makes a certificate,
 * starts listening and serves one caller on a background task, whose result is the list of lines
 * heard. Serve holds one conversation in the clear and, if the caller asks for STARTTLS, a second
 * one over TLS, both through Talk. Trust sets a callback for the whole process, so Dispose has to
 * take it back.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Client.Tests;

/// <summary>A mail server on loopback that takes one connection and keeps every line that it is told.</summary>
sealed class PostOffice : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free port. Host can name the real one only after Start.
    /// </summary>
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly X509Certificate2 certificate;

    public PostOffice(bool encrypts, bool trusted)
    {
        using var key = RSA.Create(2048);
        using var made = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1)
            .CreateSelfSigned(DateTimeOffset.UnixEpoch, DateTimeOffset.UnixEpoch.AddYears(200));
        // The detour through PKCS 12 gives the certificate a key that the Windows TLS code can
        // use, which the key held in memory by CreateSelfSigned is not.
        certificate = X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pkcs12), null);
        // Accepts this very certificate and no other. Without the callback the usual check refuses
        // it, being self-signed.
        if (trusted) Trust((_, shown, _, _) => certificate.Equals(shown));
        listener.Start();
        Served = Task.Run(() => Serve(encrypts));
    }

    public string Host => $"{listener.LocalEndpoint}";
    public Task<List<string>> Served { get; }

    public void Dispose()
    {
        Trust(null);
        listener.Dispose();
        certificate.Dispose();
    }

    // The only say that anybody has in which certificates the mail client accepts.
#pragma warning disable SYSLIB0014
    static void Trust(RemoteCertificateValidationCallback? check) => ServicePointManager.ServerCertificateValidationCallback = check;
#pragma warning restore SYSLIB0014

    List<string> Serve(bool encrypts)
    {
        List<string> heard = [];
        using var client = listener.AcceptTcpClient();
        try
        {
            Stream line = client.GetStream();
            Say(line, "220 ready");
            // A server without encryption offers the login in the clear, which tempts the client
            // to give its password away.
            if (!Talk(line, encrypts ? "250-hello\r\n250 STARTTLS" : "250-hello\r\n250 AUTH LOGIN", heard)) return heard;
            using var secure = new SslStream(line);
            // A client that refuses the certificate breaks off here or soon after. The exception
            // is caught, and what was heard before is still returned.
            secure.AuthenticateAsServer(certificate);
            Talk(secure, "250-hello\r\n250 AUTH LOGIN", heard);
        }
        catch (Exception error) when (error is IOException or System.Security.Authentication.AuthenticationException)
        {
            // The caller has hung up.
        }
        return heard;
    }

    /// <summary>True when the caller asks to go on encrypted.</summary>
    static bool Talk(Stream line, string greeting, List<string> heard)
    {
        // Not disposed, as that would close the stream that TLS goes on with. Its buffer swallows
        // nothing of the handshake, because the client waits for the answer to STARTTLS.
        var reader = new StreamReader(line);
        bool inLetter = false, inLogin = false;
        while (reader.ReadLine() is { } said)
        {
            heard.Add(said);
            // Lines of a letter get no answer. The lone dot falls through to "250 fine" and ends
            // the letter, as its verb is not DATA.
            if (inLetter && said != ".") continue;
            string verb = said.Split(' ')[0];
            // The line after AUTH is the password, which could look like any verb, so the login is
            // checked first and accepted whatever it says.
            Say(line, inLogin ? "235 welcome" : verb switch
            {
                "EHLO" => greeting,
                "STARTTLS" => "220 go on",
                "AUTH" => "334 UGFzc3dvcmQ6",
                "DATA" => "354 go on",
                "QUIT" => "221 bye",
                _ => "250 fine",
            });
            if (verb == "STARTTLS") return true;
            inLetter = verb == "DATA";
            inLogin = verb == "AUTH";
        }
        return false;
    }

    static void Say(Stream line, string words) => line.Write(System.Text.Encoding.ASCII.GetBytes(words + "\r\n"));
}
