namespace Support;

/// <summary>Handles the band's figures as a player's mouse does.</summary>
public static class Mouse
{
    extension(Game game)
    {
        /// <summary>The pixel at the middle of whoever stands in a slot.</summary>
        public Vector2 Over(int slot) =>
            game.Stage.Camera!.Screen(GameController.Instance.OnMap(GameController.TeamPlaces)!.Children[slot].WorldPosition + new Vector3(0, 0.25f, 0));

        public void Carry(int from, int to) => game.Carry(from, game.Over(to));

        /// <summary>Picks a hero up and takes them to a pixel, and does not let go.</summary>
        public void Carry(int from, Vector2 to)
        {
            const int steps = 16;
            var start = game.Over(from);
            game.Stage.Pointer.Press(start);
            game.Run(0.1f);
            for (int step = 1; step <= steps; step++)
            {
                game.Stage.Pointer.Move(Vector2.Lerp(start, to, step / (float)steps));
                game.Frame();
            }
        }

        public void Drop() => game.Stage.Pointer.Release(game.Stage.Pointer.Position);
    }
}
