using System.Text.Json.Nodes;

namespace Server.Tests;

/// <summary>Reads members of a reply, and fails on one that is missing or of another type.</summary>
static class Replies
{
    extension(JsonNode reply)
    {
        public int Int(string name) => (int)reply[name]!;

        public bool Bool(string name) => (bool)reply[name]!;

        public string Text(string name) => reply[name]!.GetValue<string>();

        public JsonNode[] List(string name) => [.. reply[name]!.AsArray()!];

        public int[] Ints(string name) => [.. reply[name]!.AsArray().GetValues<int>()];
    }
}
